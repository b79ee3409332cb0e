#pragma once

#include <QQuickItem>

#include <QtQml/qqmlregistration.h>

// The edge by which the item around it is made wider or narrower. It only says how wide that wants to be.
//
// The item follows the pointer, but not past a limit: there its edge waits until the pointer has come back to it.
class ResizeHandle : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal minWidth READ minWidth WRITE setMinWidth NOTIFY limitsChanged)
    Q_PROPERTY(qreal maxWidth READ maxWidth WRITE setMaxWidth NOTIFY limitsChanged)
    // Where the line stands in it, and where that is.
    Q_PROPERTY(Qt::Alignment dividerAlignment MEMBER m_dividerAlignment NOTIFY dividerMoved)
    Q_PROPERTY(qreal dividerX READ dividerX NOTIFY dividerMoved)
    Q_PROPERTY(bool hovered READ isHovered NOTIFY hoveredChanged)
    Q_PROPERTY(bool pressed READ isPressed NOTIFY pressedChanged)
public:
    explicit ResizeHandle(QQuickItem *parent = nullptr);

    qreal minWidth() const { return m_minWidth; }
    void setMinWidth(qreal width);
    qreal maxWidth() const { return m_maxWidth; }
    void setMaxWidth(qreal width);
    qreal dividerX() const;
    bool isHovered() const { return m_isHovered; }
    bool isPressed() const { return m_isPressed; }

signals:
    void dividerMoved();
    void limitsChanged();
    void hoveredChanged();
    void pressedChanged();
    void resized(qreal width);
    void dragEnded();

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseUngrabEvent() override;
    void hoverEnterEvent(QHoverEvent *event) override;
    void hoverLeaveEvent(QHoverEvent *event) override;

private:
    qreal withinLimits(qreal width) const { return qMax(m_minWidth, qMin(m_maxWidth, width)); }
    void limitsMoved();
    void setHovered(bool hovered);
    void endDrag();

    Qt::Alignment m_dividerAlignment = Qt::AlignHCenter;
    qreal m_minWidth = 0;
    qreal m_maxWidth = qInf();
    // How far left of the edge the pointer holds it.
    qreal m_grip = 0;
    bool m_isHovered = false;
    bool m_isPressed = false;
};
