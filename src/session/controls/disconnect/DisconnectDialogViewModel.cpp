/*
 * Emits isShownChanged only on a real change; terminate() hides the question before closing the
 * session.
 */
#include "DisconnectDialogViewModel.h"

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
