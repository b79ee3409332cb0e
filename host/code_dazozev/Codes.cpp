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

const Command ask("ask [NAME [EMAIL]]", "somebody types this computer's code and asks to come in",
                  [](Codes &codes, const QString &who) { codes.ask(who); });
const Command withdraw("withdraw", "they think better of it", [](Codes &codes, const QString &) { codes.withdraw(); });
const Command invite("invite", "somebody reads out the code that this prints; type it in the window",
                     [](Codes &codes, const QString &) { return codes.invite(); });

} // namespace

Codes::Codes(FeatureWindow &window, Server &server, MessageBox &messages)
    : Feature(window), m_server(server), m_messages(messages),
      m_codes(window.link, QStringLiteral("com.ostrane.dazozev/codeDazozevCodeCh")),
      m_availability(window.link, QStringLiteral("com.ostrane.dazozev/codeDazozevAvailableCh")),
      m_requests(window.link, QStringLiteral("com.ostrane.dazozev/codeDazozevQueryCh")),
      m_fromWindow(window.link, QStringLiteral("com.ostrane.viewer/codeDazozevCb")),
      m_toWindow(window.link, QStringLiteral("com.ostrane.viewer/codeDazozev"))
{
    m_codes.on("startCodeDazozev", [this] { makeCode(); });
    m_codes.on("stopCodeDazozev", [this] { withdrawCode(); });
    m_availability.on("getInboundEnabled", [this] { tellWhetherEnabled(); });
    m_requests.on("codeDazozevQueryResponse", [this](bool accepted) { m_door.answer(accepted); });
    m_fromWindow.on("codeDazozev", [this](const QString &wrapped, bool isOwnCode) {
        if (isOwnCode)
            m_toWindow.call(QLatin1StringView("showSelfDazozevionError"));
        else
            connectBy(wrapped.section(u':', 1).chopped(1));
    });

    m_lifetime.setSingleShot(true);
    connect(&m_lifetime, &QTimer::timeout, this, [this] {
        withdrawCode();
        makeCode();
    });
    connect(&m_door, &CodeMeeting::Host::came, this, [this](const QString &name, const QString &email) {
        m_requests.call(QLatin1StringView("codeDazozevQuery"), values(name, email));
    });
    connect(&m_door, &CodeMeeting::Host::wentAway, this,
            [this] { m_requests.call(QLatin1StringView("codeDazozevQueryCancel")); });
    connect(&m_door, &CodeMeeting::Host::entered, this, [this](const QString &name, QLocalSocket *visit) {
        static int visits = 0;
        const QString address = QStringLiteral("203.0.113.%1::49152").arg(++visits);
        m_server.addVisitor(name, address, QStringLiteral("One-time access"));
        connect(visit, &QObject::destroyed, &m_server, [this, address] { m_server.removeVisitor(address); });
        connect(&m_server, &Server::visitorLeft, visit, [address, visit](const QString &left) {
            if (left == address)
                visit->disconnectFromServer();
        });
        // A code is good for one visit.
        withdrawCode();
        makeCode();
    });
    connect(&window.host.settings.server, &ParameterStore::changed, this, [this](const QString &name) {
        if (name == enabledKey)
            tellWhetherEnabled();
    });
    connect(&server, &Server::runningChanged, this, [this](bool isRunning) {
        if (!isRunning)
            withdrawCode();
    });
    connect(&m_playedDoor, &CodeMeeting::Host::came, this,
            [this] { QTimer::singleShot(1s, this, [this] { m_playedDoor.answer(true); }); });
}

void Codes::start()
{
    m_toWindow.call(QLatin1StringView("outboundEnableChanged"), values(true, false));
    if (options().inbound)
        tellWhetherEnabled();
}

void Codes::tellWhetherEnabled()
{
    const QString value = window().host.settings.server.value(enabledKey);
    const bool isEnabled = value == u"1" || value == u"true";
    m_availability.call(QLatin1StringView("codeDazozevInboundEnableChanged"), values(isEnabled, false));
}

void Codes::makeCode()
{
    m_code = CodeMeeting::newCode();
    m_door.open(m_code);
    m_lifetime.start(lifetime);
    m_codes.call(QLatin1StringView("codeDazozevGenerated"),
                 values(m_code, int(std::chrono::seconds(lifetime).count())));
}

void Codes::withdrawCode()
{
    if (m_code.isEmpty())
        return;
    m_code.clear();
    m_door.open({});
    m_lifetime.stop();
    m_codes.call(QLatin1StringView("codeDazozevCodeExpired"));
}

void Codes::connectBy(const QString &code)
{
    const QVariantMap account = readData("account").toMap();
    auto *const visit = new CodeMeeting::Guest(code, account[QStringLiteral("name")].toString(),
                                               account[QStringLiteral("email")].toString(), this);
    connect(visit, &CodeMeeting::Guest::accepted, this, [this, visit] { emit invited(visit); });
    connect(visit, &CodeMeeting::Guest::refused, this, [this, visit](bool isKnown) {
        visit->deleteLater();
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
    const QString email = who.section(u' ', -1).contains(u'@') ? who.section(u' ', -1) : QString();
    const QString name = who.left(who.size() - email.size()).trimmed();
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
    delete m_played;
}

QString Codes::invite()
{
    const QString code = CodeMeeting::newCode();
    m_playedDoor.open(code);
    return code;
}
