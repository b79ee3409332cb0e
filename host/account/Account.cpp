#include "Account.h"

#include "host/console/FeatureOption.h"
#include "host/data/TypedJson.h"

namespace {

const FeatureOption consoleSignIn("console-sign-in", "Accounts live in a console instead of the cloud.", "",
                                  "kelSignInEnabled");
const FeatureOption signedOut("signed-out", "Start without an account.");

} // namespace

Account::Account(FeatureWindow &window)
    : Feature(window), m_account(readData("account").toMap()), m_inConsole(consoleSignIn.isSet(options())),
      m_signedIn(!signedOut.isSet(options())),
      m_cloud(window.link, QStringLiteral("com.ostrane.dazozev/signInChannel")),
      m_cloudRequests(window.link, QStringLiteral("com.ostrane.dazozev/signInCbChannel")),
      m_console(window.link, QStringLiteral("com.ostrane.dazozev/kelSignInChannel")),
      m_consoleRequests(window.link, QStringLiteral("com.ostrane.dazozev/kelSignInCb"))
{
    // What a request leads to comes after its answer.
    m_cloudRequests.on(
        "beginSignIn",
        [this](const QString &user, const QString &password, bool, const MethodChannel::Respond &respond) {
            respond({});
            signIn(user, password);
        });
    m_cloudRequests.on("beginSignInSso", [this](const QVariant &, const MethodChannel::Respond &respond) {
        respond({});
        refuse(QStringLiteral("The demo account has no single sign-on."));
    });
    m_cloudRequests.on("cancelSignIn", [] {});
    for (HostChannel *requests : {&m_cloudRequests, &m_consoleRequests}) {
        requests->on("signOut", [this](const MethodChannel::Respond &respond) {
            respond({});
            signOut();
        });
    }
    m_consoleRequests.on("refreshSession", [] {});
}

void Account::start()
{
    if (!m_inConsole)
        m_cloud.call(QLatin1StringView("setSsoState"), values(false, false));
    if (m_signedIn)
        sendSignedIn();
    else if (m_inConsole)
        m_console.call(QLatin1StringView("signedOut"));
    else
        m_cloud.call(QLatin1StringView("signInChanged"), 0);
}

void Account::sendSignedIn()
{
    const QVariantList user{m_account[QStringLiteral("name")], m_account[QStringLiteral("firstName")],
                            m_account[QStringLiteral("lastName")], m_account[QStringLiteral("email")]};
    if (m_inConsole) {
        m_console.call(QLatin1StringView("signedIn"), user);
        return;
    }
    m_cloud.call(QLatin1StringView("signInSignedIn"), user);
    m_cloud.call(QLatin1StringView("signInAllTeamsListed"), values(true, true));
}

void Account::signIn(const QString &user, const QString &password)
{
    if (user.compare(m_account[QStringLiteral("email")].toString(), Qt::CaseInsensitive) != 0
        || password != m_account[QStringLiteral("password")].toString())
        return refuse(QStringLiteral("The e-mail address or the password is wrong."));
    m_signedIn = true;
    sendSignedIn();
    emit changed();
}

void Account::refuse(const QString &reason)
{
    if (m_inConsole)
        m_console.call(QLatin1StringView("signInFailed"), reason);
    else
        m_cloud.call(QLatin1StringView("signInFailed"), QVariantMap{{QStringLiteral("error"), reason}});
}

void Account::signOut()
{
    m_signedIn = false;
    if (m_inConsole)
        m_console.call(QLatin1StringView("signedOut"));
    else
        m_cloud.call(QLatin1StringView("signInSignedOut"));
    emit changed();
}
