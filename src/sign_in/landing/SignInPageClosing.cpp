#include "SignInPageClosing.h"

void SignInPageClosing::componentComplete()
{
    if (m_account->mode() == SignInModel::SignInMode::None) {
        // The page is still being opened. It closes before it can be seen.
        QMetaObject::invokeMethod(this, &SignInPageClosing::closeModal, Qt::QueuedConnection);
        return;
    }
    connect(m_account, &SignInModel::changed, this, [this] {
        if (m_account->mode() == SignInModel::SignInMode::None && m_account->signInPageShown)
            closeModal();
    });
}

void SignInPageClosing::closeModal()
{
    m_navigation->removeRoute(AppRoutes::SignIn);
}
