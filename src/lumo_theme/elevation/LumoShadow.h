#pragma once

#include <QQuickItem>

// The shadow of a raised panel, drawn around the item's edges. It fills the panel and lies under it.
class LumoShadow : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int level READ level WRITE setLevel NOTIFY levelChanged)
    Q_PROPERTY(qreal radius READ radius WRITE setRadius NOTIFY radiusChanged)
public:
    explicit LumoShadow(QQuickItem *parent = nullptr);

    // 1 or 2.
    int level() const { return m_level; }
    void setLevel(int level);
    // Of the panel's corners.
    qreal radius() const { return m_radius; }
    void setRadius(qreal radius);

signals:
    void levelChanged();
    void radiusChanged();

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void repaint();

    int m_level = 1;
    qreal m_radius = 8;
    bool m_stale = true;
};
