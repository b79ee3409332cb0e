/*
 * Feeds a Qt Quick window random mouse, touch, wheel and key input, at most one action per timer
 * tick, until the given number is used up. Each tick looks for the window afresh and then rolls
 * for the kind of action. All choices draw from one seeded generator, so an added or reordered
 * draw changes everything after it for the same seed.
 */
#include "RestlessUser.h"

#include <QGuiApplication>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>
#include <QWheelEvent>

#include <QtGui/qtestsupport_gui.h>

#include <cstdio>

RestlessUser::RestlessUser(quint32 seed, int actions)
    : m_random(seed), m_left(actions), m_touchScreen(QTest::createTouchDevice())
{
    m_clock.start();
    connect(&m_timer, &QTimer::timeout, this, &RestlessUser::act);
    m_timer.start(1);
}

void RestlessUser::act()
{
    m_window = nullptr;
    // The last visible window in the list wins. If it is no Quick window, the cast leaves null and
    // the tick passes without using up an action.
    for (QWindow *window : QGuiApplication::topLevelWindows()) {
        if (window->isVisible())
            m_window = qobject_cast<QQuickWindow *>(window);
    }
    if (!m_window)
        return;

    // The gap between two limits is the chance in percent: 55 to 59 drags, 75 to 99 types.
    const int dice = m_random.bounded(100);
    if (dice < 35)
        press(Qt::LeftButton);
    else if (dice < 45)
        press(Qt::RightButton);
    else if (dice < 55)
        move(anyPlace());
    else if (dice < 60)
        drag();
    else if (dice < 70)
        touch();
    else if (dice < 75)
        scroll();
    else
        type();

    if (--m_left == 0) {
        m_timer.stop();
        std::fprintf(stderr, "The restless user is done with %s\n", qPrintable(qApp->arguments().value(1)));
    }
}

// Mostly the middle of some item, found on a random way down the tree; else just anywhere.
QPointF RestlessUser::anyPlace()
{
    const QSizeF size = m_window->size();
    QPointF place(m_random.bounded(size.width()), m_random.bounded(size.height()));
    if (m_random.bounded(5) == 0)
        return place;
    const QQuickItem *item = m_window->contentItem();
    // A hidden child, or a chance of one in twelve, ends the way at the current item, so
    // containers get hit as well as leaves.
    for (QList<QQuickItem *> below = item->childItems(); !below.isEmpty(); below = item->childItems()) {
        const QQuickItem *next = below[m_random.bounded(int(below.size()))];
        if (!next->isVisible() || m_random.bounded(12) == 0)
            break;
        item = next;
    }
    const QPointF middle = item->mapToScene({item->width() / 2, item->height() / 2});
    // An item may lie outside the window: at 800 by 600, a middle at y 900 gives way to the random
    // place.
    return QRectF({}, size - QSizeF(1, 1)).contains(middle) ? middle : place;
}

void RestlessUser::mouse(QEvent::Type type, Qt::MouseButton button)
{
    // Set before sending, so a press reports its button as held and a release does not. NoButton
    // clears nothing, so moves within a drag still carry the left button.
    m_held.setFlag(button, type == QEvent::MouseButtonPress);
    if (m_window)
        qt_handleMouseEvent(m_window, m_mouse, m_window->mapToGlobal(m_mouse), m_held, button, type, Qt::NoModifier,
                            int(m_clock.elapsed()));
}

void RestlessUser::move(QPointF to)
{
    m_mouse = to;
    mouse(QEvent::MouseMove, Qt::NoButton);
}

void RestlessUser::press(Qt::MouseButton button)
{
    move(anyPlace());
    const int times = m_random.bounded(6) == 0 ? 2 : 1;
    for (int i = 0; i < times; ++i) {
        mouse(QEvent::MouseButtonPress, button);
        mouse(QEvent::MouseButtonRelease, button);
    }
}

void RestlessUser::drag()
{
    move(anyPlace());
    mouse(QEvent::MouseButtonPress, Qt::LeftButton);
    // Copied because each move overwrites m_mouse. From x 100 to 200 the steps are 110, 150 and
    // 200.
    const QPointF from = m_mouse;
    const QPointF to = anyPlace();
    for (const double part : {0.1, 0.5, 1.0})
        move(from + (to - from) * part);
    mouse(QEvent::MouseButtonRelease, Qt::LeftButton);
}

void RestlessUser::touch()
{
    const QPointF at = anyPlace();
    for (const QEventPoint::State state : {QEventPoint::Pressed, QEventPoint::Released}) {
        if (m_window)
            qt_handleTouchEventv2(m_window, m_touchScreen.get(),
                                  {QEventPoint(0, state, at, m_window->mapToGlobal(at))});
    }
}

void RestlessUser::scroll()
{
    const QPointF at = anyPlace();
    const QPoint steps(0, oneOf({-120, 120, 600, -600}));
    QWheelEvent wheel(at, m_window->mapToGlobal(at), {}, steps, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
    QCoreApplication::sendEvent(m_window, &wheel);
}

void RestlessUser::type()
{
    int key = oneOf<int>({Qt::Key_Tab, Qt::Key_Backtab, Qt::Key_Return, Qt::Key_Escape, Qt::Key_Space, Qt::Key_Up,
                          Qt::Key_Down, Qt::Key_Left, Qt::Key_Right, Qt::Key_Home, Qt::Key_End, Qt::Key_Delete,
                          Qt::Key_Backspace, Qt::Key_F2, Qt::Key_Menu, 0, 0, 0, 0});
    QString text;
    // Four of the 19 entries are 0 and lead here. Key and text are drawn apart, so Q may come with
    // "7".
    if (key == 0) {
        key = Qt::Key_A + m_random.bounded(26);
        text = oneOf({QStringLiteral("a"), QStringLiteral("7"), QStringLiteral("<b>"), QStringLiteral("\u00e4"),
                      QStringLiteral("\U0001f600"), QStringLiteral(" ")});
    }
    const auto modifiers = oneOf<Qt::KeyboardModifiers>(
        {Qt::NoModifier, Qt::NoModifier, Qt::NoModifier, Qt::NoModifier, Qt::ShiftModifier, Qt::ControlModifier});
    for (const QEvent::Type type : {QEvent::KeyPress, QEvent::KeyRelease}) {
        // Handling the key press may close the window, so this is asked again before the release.
        if (m_window)
            qt_handleKeyEvent(m_window, type, key, modifiers, text);
    }
}
