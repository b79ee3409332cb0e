/*
 * Plays the part of the sign-in service for one window, with a single account read from data.
 * Requests arrive on one channel and their outcome goes out as calls on the other; whether the
 * window is a console decides both the channels and the names and shapes of those calls. A
 * successful sign-in or a sign-out changes the state, tells the window and then emits
 * signedInChanged() for the rest of the host.
 */
#include "Account.h"

#include "TypedJson.h"

Account::Account(BinaryMessenger &window, bool inConsole, bool signedIn)
    : m_account(readData("account").toMap()), m_inConsole(inConsole), m_signedIn(signedIn),
      m_push(window,
             inConsole ? QStringLiteral("com.ostrane.dazozev/kelSignInChannel")
                       : QStringLiteral("com.ostrane.dazozev/signInChannel")),
      m_requests(window,
                 inConsole ? QStringLiteral("com.ostrane.dazozev/kelSignInCb")
                           : QStringLiteral("com.ostrane.dazozev/signInCbChannel"))
{
    m_requests.onOther([this](const MethodCall &call, const MethodChannel::Respond &respond) {
        // The request gets its empty answer first; the outcome follows as a call of its own.
        respond({});
        takeRequest(call);
    });
}

void Account::takeRequest(const MethodCall &call)
{
    if (call.is("signOut")) {
        signOut();
    } else if (call.is("beginSignIn")) {
        // Entries that are missing from the list become empty strings.
        const QVariantList given = call.argument().toList();
        signIn(given.value(0).toString(), given.value(1).toString());
    }
}

void Account::send()
{
    if (!m_inConsole)
        m_push.call(QLatin1StringView("setSsoState"), values(false, false));
    if (m_signedIn)
        sendSignedIn();
    else if (m_inConsole)
        m_push.call(QLatin1StringView("signedOut"));
    else
        m_push.call(QLatin1StringView("signInChanged"), 0);
}

void Account::sendSignedIn()
{
    // The window gets these by position, so a field that the account lacks still takes its place
    // as an empty value.
    const QVariantList user{m_account[QStringLiteral("name")], m_account[QStringLiteral("firstName")],
                            m_account[QStringLiteral("lastName")], m_account[QStringLiteral("email")]};
    if (m_inConsole) {
        m_push.call(QLatin1StringView("signedIn"), user);
        return;
    }
    m_push.call(QLatin1StringView("signInSignedIn"), user);
    m_push.call(QLatin1StringView("signInAllTeamsListed"), values(true, true));
}

void Account::signIn(const QString &user, const QString &password)
{
    // The case of the address doesn't matter, that of the password does.
    if (user.compare(m_account[QStringLiteral("email")].toString(), Qt::CaseInsensitive) != 0
        || password != m_account[QStringLiteral("password")].toString()) {
        const QString error = QStringLiteral("The e-mail address or the password is wrong.");
        // A console gets the bare text, the other window a map with the text under "error".
        m_push.call(QLatin1StringView("signInFailed"),
                    m_inConsole ? QVariant(error) : QVariantMap{{QStringLiteral("error"), error}});
        return;
    }
    // Set before the calls and the signal, so that whoever reacts to them finds isSignedIn() true
    // already. A failed attempt leaves the state as it was.
    m_signedIn = true;
    sendSignedIn();
    emit signedInChanged();
}

void Account::signOut()
{
    m_signedIn = false;
    m_push.call(m_inConsole ? QLatin1StringView("signedOut") : QLatin1StringView("signInSignedOut"));
    emit signedInChanged();
}
