#pragma once

#include <QPointer>
#include <QQuickItem>
#include <QTimer>

// Moves a desktop that is larger than the screen when the pointer meets an edge of its view: the closer, the faster, and
// on and on for as long as the pointer rests there.
class BumpScroll : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // A Flickable.
    Q_PROPERTY(QQuickItem *view MEMBER m_view REQUIRED)
    // There is an edge to meet only where the view fills the screen.
    Q_PROPERTY(bool enabled MEMBER m_enabled)
    Q_PROPERTY(int speed MEMBER m_speed)
public:
    explicit BumpScroll(QObject *parent = nullptr);

    // In the view's coordinates.
    Q_INVOKABLE void pointerAt(QPointF position);

private:
    void scroll();
    double scrolled(double pointer, double content, double view, double offset) const;

    QPointer<QQuickItem> m_view;
    bool m_enabled = false;
    int m_speed = 0;
    QPointF m_pointer;
    QTimer m_nextStep;
};
