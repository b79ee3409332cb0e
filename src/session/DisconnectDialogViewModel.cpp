#include "DisconnectDialogViewModel.h"

#include "shell/Registry.h"

DisconnectDialogViewModel *DisconnectDialogViewModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DisconnectDialogViewModel>();
}

void DisconnectDialogViewModel::setShown(bool shown)
{
    m_isShown = shown;
    emit isShownChanged();
}

void DisconnectDialogViewModel::terminate()
{
    hideDialog();
    m_session.closeSession();
}
