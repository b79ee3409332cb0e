/*
 * Plays the host's side of signing in: requests arrive on some channels, and what they lead to
 * follows as separate calls on others, often after a delay. signIn() picks the outcome from the
 * address and keeps that address in m_waiting until finish() makes it m_user, tells the window and
 * emits changed(). m_inConsole, set at construction, decides where the sign-in state is told.
 * m_later holds a single pending step, so scheduling another one drops the one before.
 */
#include "Account.h"

#include "host/console/FeatureOption.h"
#include "host/data/TypedJson.h"

#include <QRegularExpression>

namespace {

const FeatureOption consoleSignIn("console-sign-in", "Accounts live in a console instead of the cloud.", "",
                                  "kelSignInEnabled");
const FeatureOption signedOut("signed-out", "Start without an account.");
const FeatureOption firstTime("first-time", "Start as on a new computer, which nobody has signed in on.");

// How the host greets the addresses that begin like this. All others sign in at once.
//
//     wrong@...     the password is wrong
//     disabled@...  the account has been disabled
//     late@...      nobody answers in time
//     totp@...      a code of an app is asked for, or a backup code; 000000 is a wrong one
//     codes@...     a backup code is asked for
//     device@...    the computer is confirmed by e-mail, which somebody does soon
//     change@...    a console wants a new password; one with "password" in it is too easy
QString kindOf(const QString &user)
{
    // Matches every address, if need be with nothing, and stops at the first character that isn't
    // a letter: "Wrong.way@..." gives "wrong", but "wrongly@..." gives "wrongly", which is no
    // special kind.
    static const QRegularExpression letters(QStringLiteral("^[a-z]*"));
    return letters.match(user.toLower()).captured();
}

QVariantMap factor(const char *type, const char *id, const QVariant &digits = {})
{
    return {{QStringLiteral("type"), QLatin1String(type)},
            {QStringLiteral("id"), QLatin1String(id)},
            {QStringLiteral("backupDigits"), digits}};
}

// mara.lind@example.com is Mara Lind.
QStringList namesOf(const QString &user)
{
    // Skipping empty parts is what makes name[0] below valid: "a..b" gives two names, and an
    // address that begins with "@" gives none.
    QStringList names = user.section(u'@', 0, 0).split(u'.', Qt::SkipEmptyParts);
    for (QString &name : names)
        name[0] = name[0].toUpper();
    return names;
}

} // namespace

// Members are initialised in the order of their declaration, and m_user reads both m_demo and
// m_isFirstTime, so it has to stay declared after them.
Account::Account(FeatureWindow &window)
    : Feature(window), m_demo(readData("account").toMap()), m_inConsole(consoleSignIn.isSet(options())),
      m_isFirstTime(firstTime.isSet(options())),
      m_user(m_isFirstTime || signedOut.isSet(options()) ? QString() : m_demo[QStringLiteral("email")].toString()),
      m_cloud(window.link, QStringLiteral("com.ostrane.dazozev/signInChannel")),
      m_cloudRequests(window.link, QStringLiteral("com.ostrane.dazozev/signInCbChannel")),
      m_browser(window.link, QStringLiteral("com.ostrane.dazozev/startSetupFlow")),
      m_firstSignIn(window.link, QStringLiteral("com.ostrane.dazozev/setupFlowSignInChannel")),
      m_console(window.link, QStringLiteral("com.ostrane.dazozev/kelSignInChannel")),
      m_consoleRequests(window.link, QStringLiteral("com.ostrane.dazozev/kelSignInCb"))
{
    answerCloud();
    answerConsole();
}

// What a request leads to comes after its answer.
void Account::answerCloud()
{
    using Respond = MethodChannel::Respond;
    m_cloudRequests.on("beginSignIn",
                       [this](const QString &user, const QString &password, bool, const Respond &respond) {
                           respond({});
                           signIn(user, password);
                       });
    // Brings no password, and signIn() doesn't compare an empty one, so the demo address gets in
    // this way too.
    m_cloudRequests.on("beginSignInSso", [this](const QString &user, bool, const Respond &respond) {
        respond({});
        signIn(user, {});
    });
    m_cloudRequests.on("continueSignInFactor", [this](const QString &, const QString &code, const Respond &respond) {
        respond({});
        // True when the code is nothing but zeros, whatever its length, so an empty one is refused
        // too. m_waiting survives a refusal, and another code can follow.
        if (code.count(u'0') == code.size())
            refuse(QStringLiteral("This code is wrong, or no longer valid."));
        else
            finish(m_waiting);
    });
    m_cloudRequests.on("cancelSignIn", [this] { cancel(); });
    m_cloudRequests.on("issueClicked", [](const QString &) {});
    m_cloudRequests.on("signOut", [this](const Respond &respond) {
        respond({});
        signOut();
    });
    m_browser.on("startSetupFlow", [this](bool) {
        // Long enough to see the way around the browser.
        m_later.run(6, [this] { finish(m_demo[QStringLiteral("email")].toString()); });
    });
    m_browser.on("cancel", [this] { cancel(); });
}

void Account::answerConsole()
{
    using Respond = MethodChannel::Respond;
    m_consoleRequests.on("beginSignIn", [this](const QString &user, const QString &password, const Respond &respond) {
        respond({});
        signIn(user, password);
    });
    m_consoleRequests.on("changePassword", [this](const QString &password, const Respond &respond) {
        respond({});
        // The verdict is reached before the delay, so the step carries a flag and not the
        // password. After a failure m_waiting is unchanged, and the window can send another
        // password.
        m_later.run(1, [this, isEasy = password.contains(QStringLiteral("password"), Qt::CaseInsensitive)] {
            if (isEasy) {
                m_console.call(QLatin1StringView("passwordChangeFailed"),
                               QStringLiteral("This password is too easy to guess."));
                return;
            }
            m_console.call(QLatin1StringView("closePasswordDialog"));
            finish(m_waiting);
        });
    });
    m_consoleRequests.on("signOut", [this](const Respond &respond) {
        respond({});
        signOut();
    });
    m_consoleRequests.on("refreshSession", [] {});
}

void Account::start()
{
    if (!m_inConsole) {
        m_cloud.call(QLatin1StringView("setSsoState"), values(true, false));
        m_firstSignIn.call(QLatin1StringView("firstTimeSignIn"), m_isFirstTime);
    }
    // signOut() serves here to announce that nobody is in; it also emits changed(), which the
    // signed-in way doesn't.
    if (isSignedIn())
        sendSignedIn();
    else
        signOut();
}

bool Account::hasDevices() const
{
    // An exact comparison is enough because signIn() stores the demo address in the spelling of
    // the data, however it was typed.
    return m_user == m_demo[QStringLiteral("email")].toString();
}

void Account::signIn(const QString &user, const QString &password)
{
    const QString kind = kindOf(user);
    const bool isDemo = user.compare(m_demo[QStringLiteral("email")].toString(), Qt::CaseInsensitive) == 0;
    m_waiting = isDemo ? m_demo[QStringLiteral("email")].toString() : user;
    // Only the demo account's password is compared, and only if one was given.
    if (kind == u"wrong" || (isDemo && !password.isEmpty() && password != m_demo[QStringLiteral("password")])) {
        m_later.run(1, [this] { refuse(QStringLiteral("The e-mail address or the password is wrong.")); });
    } else if (kind == u"disabled") {
        m_later.run(
            1, [this] { refuse(QStringLiteral("This account has been disabled. Ask whoever manages your team.")); });
    } else if (kind == u"late" && !m_inConsole) {
        // In a console this address falls through to the last branch, which signs it in after one
        // step.
        m_later.run(5, [this] { m_cloud.call(QLatin1StringView("signInTimedOut")); });
    } else if (kind == u"totp") {
        // Nothing is scheduled here: m_waiting stays until continueSignInFactor brings a code.
        askForFactors({factor("TOTP", "app"), factor("BACKUP_CODES", "codes", 8)});
    } else if (kind == u"codes") {
        askForFactors({factor("BACKUP_CODES", "codes", 8)});
    } else if (kind == u"device") {
        askForFactors({factor("DEVICE_AUTH", "mail")});
        // Five steps of 800 ms make 4 seconds, in which cancel() can still stop it.
        m_later.run(5, [this] { finish(m_waiting); });
    } else if (kind == u"change" && m_inConsole) {
        m_later.run(1, [this] { m_console.call(QLatin1StringView("newPasswordRequired")); });
    } else {
        m_later.run(1, [this] { finish(m_waiting); });
    }
}

// On a first sign-in m_later still has the teams to announce after m_user is set; stopping it then
// would leave the window without them.
void Account::cancel()
{
    // Whoever is in already can't cancel it any more, only sign out.
    if (!isSignedIn())
        m_later.stop();
}

void Account::askForFactors(const QVariantList &factors)
{
    m_cloud.call(QLatin1StringView("signInSecondFactorsRequired"), QVariantMap{{QStringLiteral("factors"), factors}});
}

void Account::finish(const QString &user)
{
    // Has to come first: sendSignedIn() reads m_user, and so do isSignedIn() and hasDevices(),
    // which Invitations asks when it hears changed().
    m_user = user;
    sendSignedIn();
    emit changed();
}

void Account::sendSignedIn()
{
    const QStringList names = namesOf(m_user);
    // Other people get their names from the address: "a.b.c@..." becomes "A B C", with "A" as the
    // first name and "B C" as the last. Without any part to use, all three are empty.
    QVariantList user = hasDevices()
        ? values(m_demo[QStringLiteral("name")].toString(), m_demo[QStringLiteral("firstName")].toString(),
                 m_demo[QStringLiteral("lastName")].toString(), m_user)
        : values(names.join(u' '), names.value(0), names.mid(1).join(u' '), m_user);
    if (m_inConsole) {
        m_console.call(QLatin1StringView("signedIn"), user);
        return;
    }
    const auto listTeams = [this] { m_cloud.call(QLatin1StringView("signInAllTeamsListed"), values(true, true)); };
    if (!m_isFirstTime) {
        m_cloud.call(QLatin1StringView("signInSignedIn"), user);
        listTeams();
        return;
    }
    constexpr int patience = 30;
    // The first sign-in adds a fifth value, and the teams come two steps (1.6 seconds) later
    // instead of at once. Clearing the flag sends later sign-ins the short way above.
    m_cloud.call(QLatin1StringView("signInSignedIn"), user << patience);
    m_isFirstTime = false;
    m_later.run(2, [this, listTeams] {
        listTeams();
        m_firstSignIn.call(QLatin1StringView("firstTimeSignIn"), false);
    });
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
    // Cleared before changed() is emitted, so that Invitations finds nobody signed in and drops
    // its queue.
    m_user.clear();
    window().host.signOns = {};
    if (m_inConsole)
        m_console.call(QLatin1StringView("signedOut"));
    else
        m_cloud.call(QLatin1StringView("signInSignedOut"));
    emit changed();
}
