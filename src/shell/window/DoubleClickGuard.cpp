/*
 * Filters the application's events for one window and swallows a quick second press if the item
 * that took the first has gone, been hidden or moved from under it. Each release notes where, when
 * and on what the click was; the next press is compared with that. A dropped press takes its
 * updates and release with it.
 */
#include "DoubleClickGuard.h"

#include "ReadingTime.h"

#include <QGuiApplication>
#include <QPointerEvent>
#include <QQuickItem>
#include <QQuickWindow>
#include <QStyleHints>

DoubleClickGuard::DoubleClickGuard(QQuickWindow &window) : QObject(&window), m_window(window)
{
    // The window itself doesn't hear of presses while something has popped up.
    qGuiApp->installEventFilter(this);
}

bool DoubleClickGuard::eventFilter(QObject *watched, QEvent *event)
{
    if (watched != &m_window)
        return false;
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
        m_isDropping = isSecondOfGone(*static_cast<QPointerEvent *>(event));
        return m_isDropping;
    case QEvent::MouseButtonDblClick:
    case QEvent::TouchUpdate:
        return m_isDropping;
    case QEvent::MouseButtonRelease:
    case QEvent::TouchEnd:
    case QEvent::TouchCancel:
        // The filter runs before the window handles the release, while the item still holds the
        // grab.
        remember(*static_cast<QPointerEvent *>(event));
        return std::exchange(m_isDropping, false);
    default:
        return false;
    }
}

bool DoubleClickGuard::isSecondOfGone(const QPointerEvent &press) const
{
    const QStyleHints &hints = *QGuiApplication::styleHints();
    const bool isGone =
        m_hadTarget && (!m_target || !m_target->isVisible() || !m_target->contains(m_target->mapFromScene(m_position)));
    // With an interval of 400 ms, presses at 1000 and 1250 are close enough. Both times are those
    // of the press, however long the first was held.
    return isGone && press.pointingDevice() != ReadingTime::automatic
        && press.timestamp() - m_time < quint64(hints.mouseDoubleClickInterval())
        && (press.points().first().scenePosition() - m_position).manhattanLength() < hints.mouseDoubleClickDistance();
}

void DoubleClickGuard::remember(const QPointerEvent &release)
{
    const QEventPoint &point = release.points().first();
    m_position = point.scenePosition();
    m_time = point.pressTimestamp();
    m_target = qobject_cast<QQuickItem *>(release.exclusiveGrabber(point));
    // Tells a click that hit no item from one whose item was deleted since; the pointer is null in
    // both cases.
    m_hadTarget = m_target;
}
