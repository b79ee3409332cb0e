#pragma once

#include <QColor>
#include <QQuickPaintedItem>

// A ring that is full to a share of its round, clockwise from the top, over a track for the rest.
class LumoProgressRing : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal value READ value WRITE setValue NOTIFY valueChanged)
    Q_PROPERTY(qreal strokeWidth READ strokeWidth WRITE setStrokeWidth NOTIFY looksChanged)
    Q_PROPERTY(QColor color READ color WRITE setColor NOTIFY looksChanged)
    Q_PROPERTY(QColor trackColor READ trackColor WRITE setTrackColor NOTIFY looksChanged)
    Q_PROPERTY(bool mirrored READ isMirrored WRITE setMirrored NOTIFY looksChanged)
public:
    explicit LumoProgressRing(QQuickItem *parent = nullptr);

    // Between 0 and 1. Values beyond show an empty or a full ring.
    qreal value() const { return m_value; }
    void setValue(qreal value);
    qreal strokeWidth() const { return m_strokeWidth; }
    void setStrokeWidth(qreal width);
    QColor color() const { return m_color; }
    void setColor(const QColor &color);
    QColor trackColor() const { return m_trackColor; }
    void setTrackColor(const QColor &color);
    // Counter-clockwise.
    bool isMirrored() const { return m_mirrored; }
    void setMirrored(bool mirrored);

    void paint(QPainter *painter) override;

signals:
    void valueChanged();
    void looksChanged();

protected:
    // Kept free around the ring.
    virtual qreal inset() const { return 0; }

private:
    template <typename Value> void change(Value &member, const Value &value);

    qreal m_value = 0;
    qreal m_strokeWidth = 4;
    QColor m_color;
    QColor m_trackColor;
    bool m_mirrored = false;
};
