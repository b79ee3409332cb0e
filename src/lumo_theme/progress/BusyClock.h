#pragma once

#include <QElapsedTimer>
#include <QQuickItem>
#include <QTimer>

#include <chrono>
#include <functional>

// Moves an item that says that something is going on. It ticks only while the item can be seen, and no faster than it
// has to: such an item may run all day.
class BusyClock : public QObject
{
    Q_OBJECT
public:
    BusyClock(QQuickItem *item, std::chrono::milliseconds step, std::function<void()> tick);

    // Stands still at 0 until then.
    void setAllowed(bool allowed);
    // To be called when the item changes.
    void follow();
    qint64 milliseconds() const { return m_timer.isActive() ? m_since.elapsed() : 0; }

private:
    QQuickItem *m_item;
    QTimer m_timer;
    QElapsedTimer m_since;
    QMetaObject::Connection m_window;
    bool m_isAllowed = true;
};
