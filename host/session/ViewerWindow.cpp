/*
 * Sets up one window of a session: names it, works out its arguments, then ties its features'
 * signals together before launching. What placement and refusal report closes this window alone,
 * while the end of input or a sign-on given up goes out as sessionClosed. A restart takes a detour
 * through the sign-on, as a lost connection.
 */
#include "ViewerWindow.h"

namespace {

QString windowName(const QString &session, int id)
{
    // Names count from one while ids count from zero: for a session "desk", id 0 gives "desk", id
    // 1 gives "desk-2".
    return id == 0 ? session : QStringLiteral("%1-%2").arg(session).arg(id + 1);
}

// Every window has its place from the start, so that none jumps.
QStringList placeArguments(const Options &options, const Session &session, int id)
{
    if (id == 0 && options.picture.isEmpty())
        return options.commonArguments(options.size, session.place());
    const QRect place = options.picture.isEmpty() ? session.placeOfOther(id) : session.placeInPicture(id);
    return options.commonArguments(place.size(), place.topLeft());
}

QStringList arguments(const Options &options, const Session &session, int id)
{
    const QStringList kind = id == 0 ? QStringList{QStringLiteral("isDazozevedViewer")}
                                     : QStringList{QStringLiteral("connectedViewerSubWindow"), QString::number(id)};
    return kind + placeArguments(options, session, id);
}

} // namespace

ViewerWindow::ViewerWindow(HostParts &host, Session &session, int id)
    : Window(windowName(session.name(), id), arguments(host.options, session, id), host, &session),
      m_id(id), m_features{features(), session}
{
    // Further windows have no sign-on to wait for, so their features start as soon as they report
    // being created, and started() follows once the features know.
    connect(&m_features.placement, &WindowPlacement::created, this, [this] {
        features().tell(&Feature::start);
        emit started();
    });
    // With the first window the session ends; another only shows one monitor less.
    connect(&m_features.placement, &WindowPlacement::closed, this, &Window::close);
    connect(&m_features.refusal, &Refusal::closed, this, &Window::close);
    connect(&m_features.input, &DesktopInput::sessionClosed, this, &ViewerWindow::sessionClosed);
    connect(&m_features.restart, &Restart::restarted, &m_features.signOn,
            [this, name = session.device().name] { emit m_features.signOn.lost(name + QStringLiteral(" restarts.")); });
    connect(&m_features.signOn, &SignOn::givenUp, this, &ViewerWindow::sessionClosed);
    // Comes last, so that the connections above stand before the window can report anything.
    launch();
}
