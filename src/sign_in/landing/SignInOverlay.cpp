/*
 * Works out which page lies over the sign-in from the account's mode and the proxy flag. Whatever
 * changes either of them ends in follow(), which compares the pair with the one shown. Connecting
 * waits for componentComplete(), when QML has set the account.
 */
#include "SignInOverlay.h"

void SignInOverlay::componentComplete()
{
    connect(m_account, &SignInModel::changed, this, &SignInOverlay::follow);
    follow();
}

void SignInOverlay::showProxy()
{
    m_proxyShown = true;
    follow();
}

void SignInOverlay::hideProxy()
{
    m_proxyShown = false;
    follow();
}

void SignInOverlay::follow()
{
    const std::pair wanted(step(), m_proxyShown);
    // The account also reports changes that leave the step as it is, and those mustn't count as an
    // opening. At first an empty step without the proxy equals the initial pair, so nothing opens.
    if (m_shown == wanted)
        return;
    m_shown = wanted;
    if (m_proxyShown)
        m_page = QUrl(QStringLiteral("qrc:/Ostrane/Settings/SignInProxySettings.qml"));
    else
        m_page = wanted.first.isEmpty() ? QUrl() : QUrl(QStringLiteral("qrc:/Ostrane/SignIn/%1.qml").arg(wanted.first));
    ++m_openings;
    emit changed();
}

QString SignInOverlay::step() const
{
    switch (m_account->mode()) {
    case SignInModel::SignInMode::EmailPwd:
        return QStringLiteral("SignInEmailPwdOverlay");
    case SignInModel::SignInMode::SsoAuth:
        return QStringLiteral("SignInSsoOverlay");
    case SignInModel::SignInMode::Portal:
        return QStringLiteral("SignInViaPortalProgress");
    case SignInModel::SignInMode::OtherInProgress:
        return QStringLiteral("SignInInProgress");
    case SignInModel::SignInMode::None:
    case SignInModel::SignInMode::SignIn:
        break;
    }
    return {};
}
