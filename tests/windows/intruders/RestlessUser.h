#pragma once

#include <QElapsedTimer>
#include <QEvent>
#include <QObject>
#include <QPointF>
#include <QPointer>
#include <QPointingDevice>
#include <QRandomGenerator>
#include <QTimer>

#include <memory>

class QQuickItem;
class QQuickWindow;

// Presses, drags, scrolls and types at random in whatever window shows, and says so on the console when done. The same
// seed does the same things, as far as the window does too.
class RestlessUser : public QObject
{
    Q_OBJECT

public:
    RestlessUser(quint32 seed, int actions);

private:
    void act();
    QPointF anyPlace();
    void press(Qt::MouseButton button);
    void drag();
    void touch();
    void scroll();
    void type();
    void move(QPointF to);
    void mouse(QEvent::Type type, Qt::MouseButton button);

    template <typename Value> Value oneOf(std::initializer_list<Value> values)
    {
        return values.begin()[m_random.bounded(int(values.size()))];
    }

    QRandomGenerator m_random;
    int m_left;
    QTimer m_timer;
    QPointer<QQuickWindow> m_window;
    std::unique_ptr<QPointingDevice> m_touchScreen;
    QPointF m_mouse;
    Qt::MouseButtons m_held;
    QElapsedTimer m_clock;
};
