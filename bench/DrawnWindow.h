#pragma once

#include <QQmlEngine>
#include <QQuickWindow>

#include <memory>

// A window that is drawn when told so: Qt waits a little before each frame, which isn't work.
class DrawnWindow
{
public:
    // The QML describes the window. What it shows has to be there already.
    void load(const QByteArray &qml);
    void draw();
    // What holds most, to scroll it. A wheel's event would only begin a movement over many frames.
    QQuickItem &longest() const;
    QQuickWindow &view() const { return *m_view; }

private:
    QQmlEngine m_engine;
    std::unique_ptr<QQuickWindow> m_view;
};
