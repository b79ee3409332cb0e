#include "TextureItem.h"

#include "TextureRegistry.h"

#include <QQuickWindow>
#include <QSGImageNode>

TextureItem::TextureItem(QQuickItem *parent) : QQuickItem(parent), m_registry(TextureRegistry::instance())
{
    setFlag(ItemHasContents);
    if (!m_registry)
        return;
    connect(m_registry, &TextureRegistry::pictureChanged, this, [this](qint64 texture) {
        if (m_texture == texture)
            repaint();
    });
}

void TextureItem::setTextureId(const QVariant &texture)
{
    bool isNumber = false;
    const qint64 id = texture.toLongLong(&isNumber);
    const std::optional<qint64> wanted = isNumber ? std::optional(id) : std::nullopt;
    if (m_texture == wanted)
        return;
    m_texture = wanted;
    repaint();
    emit textureIdChanged();
}

void TextureItem::repaint()
{
    m_isNew = true;
    update();
}

QSGNode *TextureItem::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<QSGImageNode *>(old);
    if (m_isNew || !node) {
        const QImage picture = m_registry && m_texture ? m_registry->picture(*m_texture) : QImage();
        if (picture.isNull()) {
            delete node;
            return nullptr;
        }
        if (!node) {
            node = window()->createImageNode();
            node->setOwnsTexture(true);
        }
        node->setTexture(window()->createTextureFromImage(picture, QQuickWindow::TextureIsOpaque));
        m_isNew = false;
    }
    const QSGTexture::Filtering filtering = smooth() ? QSGTexture::Linear : QSGTexture::Nearest;
    if (node->filtering() != filtering)
        node->setFiltering(filtering);
    if (node->rect() != boundingRect())
        node->setRect(boundingRect());
    return node;
}
