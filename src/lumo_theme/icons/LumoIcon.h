#pragma once

#include <QColor>
#include <QQuickItem>

// An icon in one colour: a glyph of the icon font by its name, or else one of the program's pictures.
class LumoIcon : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString icon READ icon WRITE setIcon NOTIFY iconChanged)
    Q_PROPERTY(QString svgAsset READ svgAsset WRITE setSvgAsset NOTIFY svgAssetChanged)
    // A picture then looks as it was drawn, with the variant for the theme in force.
    Q_PROPERTY(bool hasOwnColors READ hasOwnColors WRITE setHasOwnColors NOTIFY hasOwnColorsChanged)
    Q_PROPERTY(qreal size READ size WRITE setSize NOTIFY sizeChanged)
    Q_PROPERTY(QColor color READ color WRITE setColor NOTIFY colorChanged)
public:
    explicit LumoIcon(QQuickItem *parent = nullptr);

    QString icon() const { return m_icon; }
    void setIcon(const QString &icon);
    // Wins over the glyph. Its colours are replaced by the icon's unless it `hasOwnColors`.
    QString svgAsset() const { return m_svgAsset; }
    void setSvgAsset(const QString &name);
    bool hasOwnColors() const { return m_hasOwnColors; }
    void setHasOwnColors(bool keep);
    qreal size() const { return m_size; }
    void setSize(qreal size);
    // The theme's text colour unless set.
    QColor color() const;
    void setColor(const QColor &color);

signals:
    void iconChanged();
    void svgAssetChanged();
    void hasOwnColorsChanged();
    void sizeChanged();
    void colorChanged();

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void repaint();

    QString m_icon;
    QString m_svgAsset;
    bool m_hasOwnColors = false;
    qreal m_size = 24;
    QColor m_color;
    bool m_stale = true;
};
