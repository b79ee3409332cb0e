/*
 * Connects people in both directions. For visitors, makeCode() opens m_door under a new code;
 * whoever comes is announced to the window, its reply goes through answer() to the door, and those
 * let in become visitors of the server. For visiting, connectBy() goes to somebody else's door and
 * emits invited() on a yes. m_code is non-empty just while a code is valid, and endCode() is the
 * one way out of that, making the next code if m_makesCodes still stands.
 */
#include "Codes.h"

#include "host/console/Command.h"
#include "host/data/TypedJson.h"
#include "host/my_device/Server.h"
#include "host/windows/MessageBox.h"

#include <chrono>
#include <cstdio>

using namespace std::chrono_literals;

namespace {

constexpr auto lifetime = 120s;
const QString enabledKey = QStringLiteral("CodeDazozevInboundEnable");

const Command knock("knock [NAME [EMAIL]]", "somebody types this computer's code and asks to come in",
                    [](Codes &codes, const QString &who) { codes.ask(who); });
const Command withdraw("withdraw", "they think better of it", [](Codes &codes, const QString &) { codes.withdraw(); });
const Command invite("invite", "somebody reads out the code that this prints; type it in the window",
                     [](Codes &codes, const QString &) { return codes.invite(); });

} // namespace

Codes::Codes(FeatureWindow &window, Server &server, MessageBox &messages)
    : Feature(window), m_server(server), m_messages(messages),
      m_application(window.link, QStringLiteral("com.ostrane.dazozev/abAppCh")),
      m_codes(window.link, QStringLiteral("com.ostrane.dazozev/codeDazozevCodeCh")),
      m_availability(window.link, QStringLiteral("com.ostrane.dazozev/codeDazozevAvailableCh")),
      m_requests(window.link, QStringLiteral("com.ostrane.dazozev/codeDazozevQueryCh")),
      m_fromWindow(window.link, QStringLiteral("com.ostrane.viewer/codeDazozevCb")),
      m_toWindow(window.link, QStringLiteral("com.ostrane.viewer/codeDazozev"))
{
    // A code that is still good is shown again instead of being replaced.
    m_codes.on("startCodeDazozev", [this] {
        m_makesCodes = true;
        if (m_code.isEmpty())
            makeCode();
        else
            showCode();
    });
    // Somebody may have gone to tell it to a friend: what was shown stays good until its time is up.
    m_codes.on("stopCodeDazozev", [this] {
        // Keeps the next code from being made; the present one ends here only if visitors are no
        // longer allowed.
        m_makesCodes = false;
        endIfForbidden();
    });
    m_availability.on("getInboundEnabled", [this] { tellWhetherEnabled(); });
    m_requests.on("codeDazozevQueryResponse", [this](bool accepted) { answer(accepted); });
    // Takes what follows the first colon and drops the last character: "x:123456789y" gives
    // 123456789.
    m_fromWindow.on("codeDazozev", [this](const QString &wrapped, bool isOwnCode) {
        if (isOwnCode)
            m_toWindow.call(QLatin1StringView("showSelfDazozevionError"));
        else
            connectBy(wrapped.section(u':', 1).chopped(1));
    });

    m_lifetime.setSingleShot(true);
    connect(&m_lifetime, &QTimer::timeout, this, &Codes::endCode);
    connect(&m_door, &CodeMeeting::Host::came, this, [this](const QString &name, const QString &email) {
        // Has to be read before the stop, after which the timer no longer knows it. Somebody who
        // comes after 50 of the 120 seconds leaves 70 for later.
        m_timeLeft = m_lifetime.remainingTimeAsDuration();
        m_lifetime.stop();
        // The code was passed on in another program.
        m_application.call(QLatin1StringView("fg"));
        m_requests.call(QLatin1StringView("codeDazozevQuery"), values(name, email));
    });
    connect(&m_door, &CodeMeeting::Host::wentAway, this, [this] {
        withdraw(m_requests, QLatin1StringView("codeDazozevQueryCancel"));
        // showCode() reads the time from the running timer, so the start comes first.
        m_lifetime.start(m_timeLeft);
        showCode();
    });
    connect(&m_door, &CodeMeeting::Host::entered, this, [this](const QString &name, QLocalSocket *visit) {
        // Counts on through the whole run, so each visit has an address of its own, by which the
        // two connections below find it.
        static int visits = 0;
        const QString address = QStringLiteral("203.0.113.%1::49152").arg(++visits);
        m_server.addVisitor(name, address, QStringLiteral("One-time access"));
        // Visit and visitor end each other: a deleted socket removes the visitor, and a visitor
        // who leaves the server has the socket disconnected, which deletes it.
        connect(visit, &QObject::destroyed, &m_server, [this, address] { m_server.removeVisitor(address); });
        connect(&m_server, &Server::visitorLeft, visit, [address, visit](const QString &left) {
            if (left == address)
                visit->disconnectFromServer();
        });
    });
    connect(&window.host.settings.server, &ParameterStore::changed, this, [this](const QString &name) {
        if (name == enabledKey) {
            tellWhetherEnabled();
            endIfForbidden();
        }
    });
    connect(&server, &Server::runningChanged, this, &Codes::endIfForbidden);
    // Plays somebody who says yes after a second; if the guest has gone by then, answer() finds
    // nobody.
    connect(&m_playedDoor, &CodeMeeting::Host::came, this,
            [this] { QTimer::singleShot(1s, this, [this] { m_playedDoor.answer(true); }); });
}

void Codes::start()
{
    m_toWindow.call(QLatin1StringView("outboundEnableChanged"), values(true, false));
    if (options().inbound)
        tellWhetherEnabled();
}

bool Codes::isEnabled() const
{
    const QString value = window().host.settings.server.value(enabledKey);
    return value == u"1" || value == u"true";
}

void Codes::tellWhetherEnabled()
{
    m_availability.call(QLatin1StringView("codeDazozevInboundEnableChanged"), values(isEnabled(), false));
}

void Codes::makeCode()
{
    m_code = CodeMeeting::newCode();
    m_door.open(m_code);
    m_lifetime.start(lifetime);
    showCode();
}

void Codes::showCode()
{
    // Rounded up, so 69.2 seconds left are told as 70.
    const auto left = std::chrono::ceil<std::chrono::seconds>(m_lifetime.remainingTimeAsDuration());
    m_codes.call(QLatin1StringView("codeDazozevGenerated"), values(m_code, int(left.count())));
}

void Codes::endCode()
{
    if (m_code.isEmpty())
        return;
    m_code.clear();
    m_door.open({});
    // Refuses whoever still waits. Somebody whom answer() has just let in is no longer waiting at
    // the door, so this doesn't touch them.
    m_door.answer(false);
    m_lifetime.stop();
    withdraw(m_codes, QLatin1StringView("codeDazozevCodeExpired"));
    if (m_makesCodes)
        makeCode();
}

void Codes::endIfForbidden()
{
    if (m_server.isRunning() && isEnabled())
        return;
    // Cleared first, or endCode() would make another code at once.
    m_makesCodes = false;
    endCode();
}

void Codes::withdraw(HostChannel &channel, QLatin1StringView method)
{
    // Counts from the call until the window's reply to it; a no that arrives in between belongs to
    // what was withdrawn, and answer() ignores it.
    ++m_withdrawals;
    channel.call(method, {}, this, [this](const MethodReply &) { --m_withdrawals; });
}

// A code is good for one visit, and for one refusal: nobody may ask again and again.
void Codes::answer(bool accepted)
{
    if (m_withdrawals == 0 && m_door.answer(accepted))
        endCode();
}

void Codes::connectBy(const QString &code)
{
    const QVariantMap account = readData("account").toMap();
    auto *const visit = new CodeMeeting::Guest(code, account[QStringLiteral("name")].toString(),
                                               account[QStringLiteral("email")].toString(), this);
    connect(visit, &CodeMeeting::Guest::accepted, this, [this, visit] { emit invited(visit); });
    connect(visit, &CodeMeeting::Guest::refused, this, [this, visit](bool isKnown) {
        // A guest who never got through has no disconnect that would delete it, so a refusal does
        // so too. Asking twice for the deletion does no harm.
        visit->deleteLater();
        m_toWindow.call(QLatin1StringView("showInvalidCodeError"));
        m_messages.show(isKnown ? QStringLiteral("The other person has refused your request.")
                                : QStringLiteral("No computer has this code. It may have run out."),
                        QStringLiteral("error"));
    });
    connect(visit, &QLocalSocket::disconnected, visit, &QObject::deleteLater);
}

void Codes::ask(const QString &who)
{
    if (m_code.isEmpty())
        throw MessageError(QStringLiteral("This computer shows no code now"));
    // The last word counts as the e-mail address if it has an "@": "A B a@b" gives the name "A B",
    // and "a@b" alone gets the default name.
    const QString email = who.section(u' ', -1).contains(u'@') ? who.section(u' ', -1) : QString();
    const QString name = who.left(who.size() - email.size()).trimmed();
    // One played guest at a time: deleting an earlier one closes its connection.
    delete m_played;
    m_played = new CodeMeeting::Guest(m_code, name.isEmpty() ? QStringLiteral("Robin Ellery") : name,
                                      email.isEmpty() ? QStringLiteral("robin.ellery@example.com") : email, this);
    const auto print = [](const char *line) {
        std::puts(line);
        std::fflush(stdout);
    };
    connect(m_played, &CodeMeeting::Guest::accepted, this, [print] { print("they are in"); });
    connect(m_played, &CodeMeeting::Guest::refused, this, [print] { print("they were refused"); });
}

void Codes::withdraw()
{
    // Ends the visit too if they are already in; without a guest it does nothing.
    delete m_played;
}

QString Codes::invite()
{
    const QString code = CodeMeeting::newCode();
    // Replaces the code of an earlier invitation, which then leads nowhere.
    m_playedDoor.open(code);
    return code;
}
