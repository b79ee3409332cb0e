#include "KeyboardGrab.h"

#include <QGuiApplication>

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
    // The window manager has the keyboard itself for as long as somebody holds the keys that led to this window.
    if (m_window && !m_window->setKeyboardGrabEnabled(true))
        m_nextTry.start();
}
