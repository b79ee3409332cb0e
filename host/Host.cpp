/*
 * Owns the windows and sessions, and connects the main window's requests to them. Each window
 * passes through add(), which keeps the list and quits the application when the last one has
 * ended. Sessions are opened by id, by address or by an invitation, all through openSession(), and
 * bring their windows later by a signal. The address book in m_parts is shared by all of them and
 * also records when and how often a device is connected.
 */
#include "Host.h"

#include "session/Session.h"
#include "support/SupportWindow.h"
#include "windows/MainWindow.h"

#include <QCoreApplication>

namespace {

constexpr int mostBeside = 6;

} // namespace

Host::Host(const Options &options) : m_parts{.options = options}
{
    if (!options.still)
        m_parts.book.startLiving();
    m_main = new MainWindow(m_parts, this);
    connect(m_main, &MainWindow::started, this, &Host::started);
    connect(&m_main->connecting(), &Connecting::deviceWanted, this,
            [this](const QString &uuid) { connectTo(uuid, false); });
    connect(&m_main->connecting(), &Connecting::addressWanted, this, &Host::connectToAddress);
    connect(&m_main->codes(), &Codes::invited, this, &Host::openInvitedSession);
    connect(&m_main->supportTeams(), &SupportTeams::codeWanted, this,
            [this] { add(new SupportWindow(m_parts, QStringLiteral("support-%1").arg(++m_supports), this)); });
    // The main window is held like the others: closing it doesn't end the host while a session or
    // support window is open.
    add(m_main);
}

Host::~Host()
{
    // All at once, instead of one waiting for the other.
    for (Window *window : m_windows)
        window->link().stop();
    // They use the rest of the host until they have gone.
    const QObjectList users = children();
    // Each child takes itself off the host's list when it is deleted, so this goes over a copy.
    // Left to QObject's destructor, the children would go only after m_parts.
    qDeleteAll(users);
}

Window *Host::window(const QString &name) const
{
    for (Window *window : m_windows) {
        if (window->name() == name)
            return window;
    }
    return nullptr;
}

void Host::add(Window *window)
{
    m_windows.append(window);
    connect(window, &Window::ended, this, [this, window](int exitCode) {
        m_windows.removeOne(window);
        // connectTo() asks for this pointer before it uses the main window, so it mustn't outlive
        // it.
        if (window == m_main)
            m_main = nullptr;
        // The window is still emitting its signal here and can't be deleted at once.
        window->deleteLater();
        // A later 0 doesn't cover up a failure: windows that end with 0, 3 and 0 make the host
        // quit with 3.
        if (exitCode != 0)
            m_exitCode = exitCode;
        if (m_windows.isEmpty())
            quit(m_exitCode);
    });
}

bool Host::connectTo(const QString &uuid, bool direct)
{
    const Device *device = m_parts.book.find(uuid);
    if (device && device->isOwn && m_main)
        m_main->connecting().refuseOwnComputer();
    else if (device)
        openSession(*device, direct);
    // Tells only whether the book has the device, so a refused connection to one's own computer
    // gives true as well.
    return device;
}

void Host::connectToAddress(const QString &address, const QString &name)
{
    // An address that the book knows leads to its device, with the name and settings kept there;
    // the name that was typed is then ignored.
    if (const Device *known = m_parts.book.findHost(address)) {
        connectTo(known->uuid, false);
        return;
    }
    // Nobody has met it before.
    openSession(Device({{QStringLiteral("uuid"), address},
                        {QStringLiteral("name"), name.isEmpty() ? address : name},
                        {QStringLiteral("host"), address},
                        {QStringLiteral("onlineStatus"), QStringLiteral("online")},
                        {QStringLiteral("session"), QVariantMap{{QStringLiteral("identity"), QStringLiteral("new")}}}}),
                false);
}

// Whoever was let in by a code has nothing more to prove.
void Host::openInvitedSession(QObject *visit)
{
    Session *const session = openSession(Device({{QStringLiteral("uuid"), QStringLiteral("by-code")},
                                                 {QStringLiteral("name"), QStringLiteral("Connected by code")},
                                                 {QStringLiteral("onlineStatus"), QStringLiteral("online")}}),
                                         true);
    // Session and visit end each other: when the session ends, the visit is deleted, and when the
    // visit goes first, the session loses its connection. With the session as its receiver, the
    // second connection vanishes together with it and can't call a deleted session.
    connect(session, &Session::ended, visit, &QObject::deleteLater);
    connect(visit, &QObject::destroyed, session,
            [session] { session->loseConnection(QStringLiteral("The other person has ended the connection.")); });
}

Session *Host::openSession(const Device &device, bool direct)
{
    // After a few the next one begins in the middle again, before they leave the screen.
    const QList<Session *> open = findChildren<Session *>(Qt::FindDirectChildrenOnly);
    // The first session has none to stand beside, the second to sixth follow the one before, and
    // with six open the seventh starts afresh.
    const Session *last = open.isEmpty() || open.size() % mostBeside == 0 ? nullptr : open.last();
    const auto session =
        new Session(m_parts, QStringLiteral("session-%1").arg(++m_sessions), device, direct, last, this);
    connect(session, &Session::windowOpened, this, &Host::add);
    // The id is copied, since `device` may be a temporary of the caller that is gone by the time
    // the session connects.
    connect(session, &Session::connected, this, [this, session, uuid = device.uuid] {
        m_parts.book.change(uuid, [](Device &device) {
            device.lastConnected = QDateTime::currentDateTime();
            ++device.activeSessions;
        });
        // Made only once the session has connected, so one that fails earlier doesn't lower a
        // count that it never raised.
        connect(session, &Session::ended, this,
                [this, uuid] { m_parts.book.change(uuid, [](Device &device) { --device.activeSessions; }); });
    });
    connect(session, &Session::ended, session, &QObject::deleteLater);
    // Comes after the connections above, so that signals sent while starting aren't missed.
    session->start();
    return session;
}

void Host::quit(int exitCode)
{
    QCoreApplication::exit(exitCode);
}
