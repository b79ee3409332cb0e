#pragma once

#include <QQuickPaintedItem>

#include <QVariantAnimation>

// The large busy indicator: a shape that turns, and springs into another one every 650 ms.
class LumoMorphingProgressIndicator : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal size READ implicitWidth WRITE setSize NOTIFY implicitWidthChanged)
    // Off, it shows the first shape at rest.
    Q_PROPERTY(bool animated READ isAnimated WRITE setAnimated NOTIFY animatedChanged)
public:
    // One moment of it.
    struct Frame
    {
        int step = 0; // shapes that lie behind it
        qreal share = 0; // of the way to the next; a little beyond it for a while
        qreal rotation = 0; // in degrees
    };
    static Frame frameAt(int milliseconds);

    explicit LumoMorphingProgressIndicator(QQuickItem *parent = nullptr);

    void setSize(qreal size) { setImplicitSize(size, size); }
    bool isAnimated() const { return m_animated; }
    void setAnimated(bool animated);

    void paint(QPainter *painter) override;

signals:
    void animatedChanged();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void runWhileSeen();

    bool m_animated = true;
    QVariantAnimation m_clock;
};
