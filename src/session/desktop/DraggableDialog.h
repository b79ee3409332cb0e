#pragma once

#include <QPointer>
#include <QQuickItem>

// The frame of a window that lies over the remote desktop. People move it by whatever in it doesn't want their drag, as far
// as they like. What they press in it or type into it stays there: the remote computer gets none of it, and has the
// keyboard back after a press outside.
class DraggableDialog : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    // One that nobody types into can leave the keyboard where it is.
    Q_PROPERTY(bool takesKeys MEMBER m_takesKeys)
public:
    explicit DraggableDialog(QQuickItem *parent = nullptr);

    // Of the frame around the content, by which it can be moved too.
    static constexpr qreal margin = 16;

protected:
    void componentComplete() override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    bool eventFilter(QObject *window, QEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void wheelEvent(QWheelEvent *event) override { event->accept(); }
    void hoverEnterEvent(QHoverEvent *event) override { event->accept(); }
    void hoverMoveEvent(QHoverEvent *event) override { event->accept(); }

private:
    void followPress(const QPointerEvent &press);
    bool isPressed(const QPointerEvent &press) const;

    bool m_takesKeys = true;
    QPointer<QQuickWindow> m_window;
    // Where the pointer holds it.
    QPointF m_grip;
};
