/*
 * Shows or hides the question before a session ends, and on terminate() hides it first and then
 * closes the session.
 */
#include "DisconnectDialogViewModel.h"

#include "shell/Registry.h"

DisconnectDialogViewModel *DisconnectDialogViewModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DisconnectDialogViewModel>();
}

void DisconnectDialogViewModel::setShown(bool shown)
{
    if (m_isShown == shown)
        return;
    m_isShown = shown;
    emit isShownChanged();
}

void DisconnectDialogViewModel::terminate()
{
    hideDialog();
    m_session.closeSession();
}
