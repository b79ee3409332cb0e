#pragma once

#include <QPointer>
#include <QTimer>
#include <QWindow>

// Takes the keys that the desktop keeps for itself, such as Alt+F4, Alt+Tab and Print, for one window. Only X11 lets a
// program have them.
class KeyboardGrab
{
public:
    KeyboardGrab();
    ~KeyboardGrab() { release(); }
    Q_DISABLE_COPY_MOVE(KeyboardGrab)

    void take(QWindow &window);
    void release();

private:
    void tryToTake();

    QPointer<QWindow> m_window;
    QTimer m_nextTry;
};
