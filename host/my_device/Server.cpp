/*
 * Plays the part of this computer's server for the window: it can be switched, it describes itself
 * and it has visitors. A "start" or "stop" message, or switchOn(), goes to change(), which answers
 * on m_switch after a delay and, unless a failure was ordered, hands over to setRunning(). That
 * stores the state, tells the window, sends the visitors away and signals the change. The visitor
 * count is part of the diagnostics, so diagnose() has to follow each change to m_visitors.
 */
#include "Server.h"

#include "host/console/Command.h"

#include <QDateTime>
#include <QSysInfo>
#include <QTimer>

#include <chrono>

using namespace std::chrono_literals;

namespace {

const QString runningKey = QStringLiteral("serverIsRunning");
const QString methodKey = QStringLiteral("Authentication");
const QString localAddress = QStringLiteral("192.0.2.10::5900");

const Command play("server fails|slow|drop", "how this computer's next switch on or off goes, or lose its server",
                   [](Server &server, const QString &what) { server.play(what); });
const Command visit("visit [NAME]", "somebody connects to this computer", [](Server &server, const QString &name) {
    // Counts on for the whole process, so visits get different addresses and never overwrite each
    // other in m_visitors. A visit refused because the server is off uses up a number too.
    static int visitors = 0;
    server.addVisitor(name.isEmpty() ? QStringLiteral("robin") : name,
                      QStringLiteral("198.51.100.%1::49152").arg(++visitors), QStringLiteral("Full access"));
});

} // namespace

Server::Server(FeatureWindow &window)
    : Feature(window), m_switch(window.link, QStringLiteral("com.ostrane.dazozev/serverStartStopCh")),
      m_ui(window.link, QStringLiteral("com.ostrane.dazozev/serverUi")),
      m_isRunning(state().value(runningKey, false).toBool())
{
    m_switch.on("start", [this] { change(true); });
    m_switch.on("stop", [this] { change(false); });
    m_ui.on("disconnect", [this](const QString &address, const QString &) { removeVisitor(address); });
    m_ui.on("resetServices", [this] { describe(); });
    m_ui.on("resetSettings", [] {});
    connect(&window.host.settings.server, &ParameterStore::changed, this, [this](const QString &name) {
        if (name == methodKey && options().inbound)
            describe();
    });
}

void Server::start()
{
    if (!options().inbound)
        return;
    // Reports the stored state without setRunning(), so starting the feature emits no
    // runningChanged().
    m_switch.call(m_isRunning ? QLatin1StringView("started") : QLatin1StringView("stopped"));
    describe();
}

void Server::play(const QString &what)
{
    // The two flags are independent: with both set, the next switch fails after five seconds.
    // "drop" acts at once.
    if (what == u"fails")
        m_fails = true;
    else if (what == u"slow")
        m_isSlow = true;
    else if (what == u"drop")
        setRunning(false);
    else
        throw MessageError(QStringLiteral("It fails, is slow, or drops"));
    if (what == u"drop")
        m_switch.call(QLatin1StringView("serverDazozevionFailed"));
}

void Server::change(bool run)
{
    // Taken and cleared now, not when the timer fires, so an order given during the delay counts
    // for the following switch.
    const bool fails = std::exchange(m_fails, false);
    QTimer::singleShot(std::exchange(m_isSlow, false) ? 5s : 400ms, this, [this, run, fails] {
        if (fails) {
            m_switch.call(run ? QLatin1StringView("failedToStart") : QLatin1StringView("failedToStop"));
            // A failed switch leaves m_isRunning and the stored state as they were.
            return;
        }
        m_switch.call(run ? QLatin1StringView("started") : QLatin1StringView("stopped"));
        setRunning(run);
    });
}

void Server::setRunning(bool isRunning)
{
    // Set before anything is signalled, so a slot that asks isRunning() gets the new answer.
    m_isRunning = isRunning;
    state().setValue(runningKey, isRunning);
    if (isRunning)
        describe();
    else
        emit window().host.settings.server.closed();
    // keys() is a copy, which lets removeVisitor() take entries out of the map during the loop.
    for (const QString &address : m_visitors.keys())
        removeVisitor(address);
    emit runningChanged(isRunning);
}

void Server::describe()
{
    const QString name = QSysInfo::machineHostName();
    m_ui.call(QLatin1StringView("updateServerDetails"),
              values(name, QStringLiteral("<b>Ostrane server</b><br>Listening on port 5900")));
    m_ui.call(QLatin1StringView("updateCatchphrase"), QStringLiteral("Amber tulip garden. Quiet north window."));
    m_ui.call(QLatin1StringView("updateSignature"), QStringLiteral("4b-1f-a0-77-3e-c2-59-d8"));
    const QString method = window().host.settings.server.value(methodKey);
    // Only this one value counts as a password; any other, the empty one included, is shown as the
    // system account.
    const bool usesPassword = method == u"LumoAuth";
    m_ui.call(QLatin1StringView("updateSecurityInfo"),
              values(usesPassword ? QStringLiteral("LUMO Device Password") : QStringLiteral("System account"),
                     usesPassword, method.isEmpty()));
    m_ui.call(QLatin1StringView("updateOtherWaysToDazozev"),
              QVariantList{QStringLiteral("192.0.2.10"), QStringLiteral("2001:db8::10")});
    diagnose();
}

void Server::diagnose()
{
    m_ui.call(QLatin1StringView("updateDiagnostics"),
              QStringLiteral("Server status of %1\n%2\n\nService: ready\nCloud connection: ready\nDirect "
                             "connections: port 5900\nVisitors: %3\n")
                  .arg(QSysInfo::machineHostName(), QDateTime::currentDateTime().toString(Qt::ISODate))
                  .arg(m_visitors.size()));
}

void Server::addVisitor(const QString &name, const QString &address, const QString &permissions)
{
    if (!m_isRunning)
        throw MessageError(QStringLiteral("This computer lets nobody in: its server is off"));
    // The address is the key, so a second visitor with the same one replaces the first. Its part
    // before "::" is what gets displayed, without the port.
    m_visitors[address] = {{QStringLiteral("userType"), name},
                           {QStringLiteral("peerDisplayAddr"), address.section(QStringLiteral("::"), 0, 0)},
                           {QStringLiteral("permissions"), permissions},
                           {QStringLiteral("peerAddr"), address},
                           {QStringLiteral("localAddr"), localAddress}};
    m_ui.call(QLatin1StringView("updateDazozevionInfo"), values(true, m_visitors[address]));
    diagnose();
}

void Server::removeVisitor(const QString &address)
{
    // An unknown address is ignored, with no message and no signal.
    if (!m_visitors.contains(address))
        return;
    // take() removes the entry first, so diagnose() already counts one visitor fewer.
    m_ui.call(QLatin1StringView("updateDazozevionInfo"), values(false, m_visitors.take(address)));
    diagnose();
    emit visitorLeft(address);
}
