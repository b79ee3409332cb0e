#pragma once

#include "RowRange.h"

#include <QPointer>
#include <QQuickItem>

#include <optional>

class TextureRegistry;

// Shows the host's picture of one texture, as large as the item. Set `smooth` to false to see single pixels.
class TextureItem : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    // Undefined for none.
    Q_PROPERTY(QVariant textureId READ textureId WRITE setTextureId NOTIFY textureIdChanged)

public:
    explicit TextureItem(QQuickItem *parent = nullptr);

    QVariant textureId() const { return m_texture ? QVariant(*m_texture) : QVariant(); }
    void setTextureId(const QVariant &texture);

signals:
    void textureIdChanged();

protected:
    QSGNode *updatePaintNode(QSGNode *node, UpdatePaintNodeData *) override;
    void itemChange(ItemChange change, const ItemChangeData &value) override;

private:
    void repaint(RowRange rows);

    QPointer<TextureRegistry> m_registry;
    std::optional<qint64> m_texture;
    // What the scene graph hasn't got yet.
    RowRange m_changed;
};
