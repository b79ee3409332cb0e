#include "SignInPageClosing.h"

void SignInPageClosing::componentComplete()
{
    connect(m_account, &SignInModel::changed, this, [this] {
        if (m_account->signInPageShown)
            closeModal();
    });
    // It is still being opened. One that nobody needs closes before it can be seen, unless the host says otherwise by then.
    QMetaObject::invokeMethod(this, &SignInPageClosing::closeModal, Qt::QueuedConnection);
}

void SignInPageClosing::closeModal()
{
    if (m_account->mode() == SignInModel::SignInMode::None)
        m_navigation->removeRoute(AppRoutes::SignIn);
}
