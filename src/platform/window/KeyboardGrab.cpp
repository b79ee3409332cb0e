#include "KeyboardGrab.h"

#include <QGuiApplication>

#include <cstdlib>

#include <xcb/xcb.h>

namespace {

// Qt tells of a lost focus a tenth of a second late, and takes a grab in that time for the focus coming back.
bool hasFocusAtServer(const QWindow &window)
{
    xcb_connection_t *server = qGuiApp->nativeInterface<QNativeInterface::QX11Application>()->connection();
    xcb_get_input_focus_reply_t *reply = xcb_get_input_focus_reply(server, xcb_get_input_focus(server), nullptr);
    const bool hasFocus = reply && reply->focus == window.winId();
    std::free(reply);
    return hasFocus;
}

} // namespace

KeyboardGrab::KeyboardGrab()
{
    m_nextTry.setSingleShot(true);
    m_nextTry.setInterval(100);
    QObject::connect(&m_nextTry, &QTimer::timeout, &m_nextTry, [this] { tryToTake(); });
}

void KeyboardGrab::take(QWindow &window)
{
    release();
    if (QGuiApplication::platformName() != QLatin1StringView("xcb"))
        return;
    m_window = &window;
    tryToTake();
}

void KeyboardGrab::release()
{
    m_nextTry.stop();
    if (m_window)
        m_window->setKeyboardGrabEnabled(false);
    m_window = nullptr;
}

void KeyboardGrab::tryToTake()
{
    if (!m_window)
        return;
    // The focus can go between the question and the grab.
    if (hasFocusAtServer(*m_window) && m_window->setKeyboardGrabEnabled(true) && hasFocusAtServer(*m_window))
        return;
    m_window->setKeyboardGrabEnabled(false);
    // The window manager has the keyboard itself for as long as somebody holds the keys that led to this window.
    m_nextTry.start();
}
