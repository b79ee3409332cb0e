/*
 * Puts a texture's picture from the registry on the screen. Changed rows gather in m_changed until
 * the scene graph calls updatePaintNode(), which takes them and brings the node up to date. There
 * are two kinds of node: a PictureNode when the software renderer draws at a size worth keeping,
 * and a plain image node otherwise, which gets the whole picture as a new texture.
 */
#include "TextureItem.h"

#include "PictureNode.h"
#include "TextureRegistry.h"

#include <QQuickWindow>
#include <QSGImageNode>

namespace {

// The renderer scales what is seen of the picture, each time that it is drawn.
QSGNode *updateImageNode(QSGImageNode *node, QQuickItem &item, const QImage &picture, bool hasChanged)
{
    QQuickWindow &window = *item.window();
    if (!node) {
        node = window.createImageNode();
        node->setOwnsTexture(true);
        hasChanged = true;
    }
    if (hasChanged)
        node->setTexture(window.createTextureFromImage(picture, QQuickWindow::TextureIsOpaque));
    const QSGTexture::Filtering filtering = item.smooth() ? QSGTexture::Linear : QSGTexture::Nearest;
    if (node->filtering() != filtering)
        node->setFiltering(filtering);
    if (node->rect() != item.boundingRect())
        node->setRect(item.boundingRect());
    return node;
}

} // namespace

TextureItem::TextureItem(QQuickItem *parent) : QQuickItem(parent), m_registry(TextureRegistry::instance())
{
    setFlag(ItemHasContents);
    if (!m_registry)
        return;
    connect(m_registry, &TextureRegistry::pictureChanged, this, [this](qint64 texture, RowRange rows) {
        if (m_texture == texture)
            repaint(rows);
    });
}

void TextureItem::setTextureId(const QVariant &texture)
{
    bool isNumber = false;
    const qint64 id = texture.toLongLong(&isNumber);
    // Whatever isn't a number, such as undefined, counts as no texture.
    const std::optional<qint64> wanted = isNumber ? std::optional(id) : std::nullopt;
    if (m_texture == wanted)
        return;
    m_texture = wanted;
    repaint(RowRange::all());
    emit textureIdChanged();
}

void TextureItem::repaint(RowRange rows)
{
    // Two changes before one frame, 2 to 4 and 8 to 9, become 2 to 9.
    m_changed = m_changed | rows;
    update();
}

void TextureItem::itemChange(ItemChange change, const ItemChangeData &value)
{
    // The same size is another number of pixels now.
    if (change == ItemDevicePixelRatioHasChanged)
        update();
    QQuickItem::itemChange(change, value);
}

QSGNode *TextureItem::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    const QImage picture = m_registry && m_texture ? m_registry->picture(*m_texture) : QImage();
    // Emptied even if nothing can be drawn: the node goes then, and an image node made later takes
    // the whole picture.
    const RowRange changed = std::exchange(m_changed, {});
    const qreal ratio = window()->effectiveDevicePixelRatio();
    const QSize pixels = (size() * ratio).toSize();
    if (picture.isNull() || pixels.isEmpty()) {
        delete old;
        return nullptr;
    }

    // Scaled to more than the window shows and more than it is, it would take memory for what nobody sees.
    const QSize room = (window()->size() * ratio).expandedTo(picture.size());
    // In a window of 800 by 600 pixels, a picture of 1000 by 500 may be kept up to 1000 by 600.
    const bool isKept = window()->rendererInterface()->graphicsApi() == QSGRendererInterface::Software
        && (pixels == picture.size() || (smooth() && pixels.boundedTo(room) == pixels));
    auto *node = dynamic_cast<PictureNode *>(old);
    // The other kind of node can't be reused, and the static_cast below relies on the old one
    // being an image node.
    if (old && isKept != bool(node)) {
        delete old;
        old = node = nullptr;
    }
    if (!isKept)
        return updateImageNode(static_cast<QSGImageNode *>(old), *this, picture, !changed.isEmpty());
    if (!node)
        node = new PictureNode;
    node->show(*window(), picture, changed, size(), pixels);
    return node;
}
