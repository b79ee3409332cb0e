/*
 * Shows an icon as a textured scene graph node. The setters, a theme change and a new pixel ratio
 * go through repaint(), which marks the texture as stale and asks for an update. updatePaintNode()
 * then fetches an image from picture(), which paints only what its cache, shared by all icons,
 * doesn't hold. An update without the stale mark just places the node again.
 */
#include "LumoIcon.h"

#include "IconFont.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QCache>
#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSvgRenderer>

namespace {

// A picture is given as its file, and keeps its colours without another one.
QImage paint(const QString &icon, const QString &svgAsset, int side, const QColor &color)
{
    QImage image(side, side, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    if (svgAsset.isEmpty()) {
        // The glyph's path fills a square of 24, so a side of 36 pixels scales it by 1.5.
        painter.scale(side / 24.0, side / 24.0);
        painter.fillPath(IconFont::path(icon), color);
        return image;
    }
    QSvgRenderer renderer(svgAsset);
    renderer.setAspectRatioMode(Qt::KeepAspectRatio);
    renderer.render(&painter, QRectF(0, 0, side, side));
    if (color.isValid()) {
        // SourceIn keeps the alpha that the picture has drawn and replaces only its colour, so
        // soft edges stay soft.
        painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
        painter.fillRect(image.rect(), color);
    }
    return image;
}

QImage picture(const QString &icon, const QString &svgAsset, int side, const QColor &color)
{
    // In bytes. Some hundred icons of a usual size.
    static QCache<QString, QImage> cache(1024 * 1024);
    // Everything that changes the pixels has to be in the key, or one icon would get another's
    // image. The colour is written with its alpha, and an invalid one as nothing.
    const QString key = icon + u'|' + svgAsset + u'|' + QString::number(side) + u'|'
        + (color.isValid() ? color.name(QColor::HexArgb) : QString());
    if (const QImage *known = cache.object(key))
        return *known;
    // A copy is without the painter's tools, which take more memory than an icon.
    const QImage image = paint(icon, svgAsset, side, color).copy();
    // The cache takes ownership and may delete the entry at once if it is too large, so the local
    // image is returned, not the cached one.
    cache.insert(key, new QImage(image), image.sizeInBytes());
    return image;
}

} // namespace

LumoIcon::LumoIcon(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    setImplicitSize(m_size, m_size);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, [this] {
        // An icon with a colour of its own and no hasOwnColors looks the same in each theme and
        // needs no new texture.
        if (!m_color.isValid() || m_hasOwnColors)
            repaint();
        if (!m_color.isValid())
            emit colorChanged();
    });
}

void LumoIcon::setIcon(const QString &icon)
{
    if (icon == m_icon)
        return;
    m_icon = icon;
    repaint();
    emit iconChanged();
}

void LumoIcon::setSvgAsset(const QString &name)
{
    if (name == m_svgAsset)
        return;
    m_svgAsset = name;
    repaint();
    emit svgAssetChanged();
}

void LumoIcon::setHasOwnColors(bool keep)
{
    if (keep == m_hasOwnColors)
        return;
    m_hasOwnColors = keep;
    repaint();
    emit hasOwnColorsChanged();
}

void LumoIcon::setSize(qreal size)
{
    if (size == m_size)
        return;
    m_size = size;
    setImplicitSize(size, size);
    repaint();
    emit sizeChanged();
}

QColor LumoIcon::color() const
{
    return m_color.isValid() ? m_color : OstrDazozevAppTheme::instance().colors()->onSurface;
}

void LumoIcon::setColor(const QColor &color)
{
    // Compares with the stored colour, not with color(), so an invalid colour can be set to return
    // to the theme's.
    if (color == m_color)
        return;
    m_color = color;
    repaint();
    emit colorChanged();
}

void LumoIcon::repaint()
{
    m_stale = true;
    update();
}

void LumoIcon::itemChange(ItemChange change, const ItemChangeData &data)
{
    // The texture's side depends on the pixel ratio. Becoming visible needs an update as well,
    // because updatePaintNode() puts off the work for hidden icons.
    if (change == ItemDevicePixelRatioHasChanged)
        repaint();
    else if (change == ItemVisibleHasChanged)
        update();
    QQuickItem::itemChange(change, data);
}

QSGNode *LumoIcon::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<QSGImageNode *>(old);
    // Returning null after deleting tells the scene graph that the node is gone. The next call
    // with something to show makes a new one.
    if ((m_icon.isEmpty() && m_svgAsset.isEmpty()) || m_size <= 0) {
        delete node;
        return nullptr;
    }
    // Many wait for their turn, and Qt asks for those too.
    if (!isVisible())
        return node;
    if (!node || m_stale) {
        if (!node) {
            node = window()->createImageNode();
            // The node then frees its old texture whenever it gets a new one, and the last one
            // when it is deleted.
            node->setOwnsTexture(true);
            node->setFiltering(QSGTexture::Linear);
        }
        // Rounded up so that the image has no fewer pixels than it covers: 18 at a ratio of 1.25
        // is 22.5, which gives 23.
        const int side = qCeil(m_size * window()->effectiveDevicePixelRatio());
        const bool keepsColors = m_hasOwnColors && !m_svgAsset.isEmpty();
        // Only a picture that keeps its colours needs the theme's choice of file. One that is
        // recoloured uses just the shape, so the plain file will do.
        const QString file = m_svgAsset.isEmpty() ? QString()
            : keepsColors                         ? OstrDazozevAppTheme::instance().svg(m_svgAsset)
                                                  : QStringLiteral(":/assets/%1.svg").arg(m_svgAsset);
        node->setTexture(window()->createTextureFromImage(picture(m_icon, file, side, keepsColors ? QColor() : color()),
                                                          QQuickWindow::TextureCanUseAtlas));
        // Cleared only here, so an icon that was hidden above stays stale until it is really
        // painted.
        m_stale = false;
    }
    // In the middle when the item was given another size than its icon's.
    node->setRect(QRectF(qRound((width() - m_size) / 2), qRound((height() - m_size) / 2), m_size, m_size));
    return node;
}
