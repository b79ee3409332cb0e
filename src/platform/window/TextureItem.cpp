#include "TextureItem.h"

#include "PictureStripes.h"
#include "TextureRegistry.h"

#include <QQuickWindow>
#include <QSGImageNode>

TextureItem::TextureItem(QQuickItem *parent) : QQuickItem(parent), m_registry(TextureRegistry::instance())
{
    setFlag(ItemHasContents);
    if (!m_registry)
        return;
    connect(m_registry, &TextureRegistry::pictureChanged, this, [this](qint64 texture, const QRect &rows) {
        if (m_texture != texture)
            return;
        if (rows.isEmpty())
            return showAnother();
        m_changed += rows;
        update();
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
    showAnother();
    emit textureIdChanged();
}

void TextureItem::showAnother()
{
    m_isNew = true;
    update();
}

QSGNode *TextureItem::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    const QImage picture = m_registry && m_texture ? m_registry->picture(*m_texture) : QImage();
    if (picture.isNull()) {
        delete old;
        return nullptr;
    }
    const bool isSoftware = window()->rendererInterface()->graphicsApi() == QSGRendererInterface::Software;
    QSGNode *node = isSoftware ? updateStripes(old, picture) : updateImage(old, picture);
    m_isNew = false;
    m_changed = {};
    return node;
}

QSGNode *TextureItem::updateStripes(QSGNode *old, const QImage &picture)
{
    auto *node = old ? static_cast<PictureStripes *>(old) : new PictureStripes;
    node->show(*window(), picture, !old || m_isNew, m_changed, size(), smooth());
    return node;
}

QSGNode *TextureItem::updateImage(QSGNode *old, const QImage &picture)
{
    auto *node = static_cast<QSGImageNode *>(old);
    const bool isFirst = !node;
    if (isFirst) {
        node = window()->createImageNode();
        node->setOwnsTexture(true);
    }
    if (isFirst || m_isNew || !m_changed.isEmpty())
        node->setTexture(window()->createTextureFromImage(picture, QQuickWindow::TextureIsOpaque));
    const QSGTexture::Filtering filtering = smooth() ? QSGTexture::Linear : QSGTexture::Nearest;
    if (node->filtering() != filtering)
        node->setFiltering(filtering);
    if (node->rect() != boundingRect())
        node->setRect(boundingRect());
    return node;
}
