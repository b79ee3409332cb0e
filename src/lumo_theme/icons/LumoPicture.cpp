/*
 * Draws an SVG picture chosen by name and sizes the item after it. A new name or theme loads the
 * file, and fit() then derives the implicit size, which is also what pictureWidth and
 * pictureHeight report.
 */
#include "LumoPicture.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

LumoPicture::LumoPicture(QQuickItem *parent) : QQuickPaintedItem(parent)
{
    m_picture.setAspectRatioMode(Qt::KeepAspectRatio);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &LumoPicture::load);
}

void LumoPicture::setName(const QString &name)
{
    if (name == m_name)
        return;
    m_name = name;
    load();
    emit nameChanged();
}

void LumoPicture::setPictureWidth(qreal width)
{
    m_wantedWidth = width;
    fit();
}

void LumoPicture::setPictureHeight(qreal height)
{
    m_wantedHeight = height;
    fit();
}

void LumoPicture::load()
{
    if (m_name.isEmpty())
        return;
    m_picture.load(OstrDazozevAppTheme::instance().svg(m_name));
    fit();
    update();
}

void LumoPicture::fit()
{
    const QSizeF drawn = m_picture.defaultSize();
    // Nothing is loaded yet. The wanted lengths are kept, and load() fits again.
    if (drawn.isEmpty())
        return;
    const qreal ratio = drawn.width() / drawn.height();
    // For a picture drawn as 200 by 100, a wanted width of 50 gives 50 by 25, and a wanted height
    // of 50 gives 100 by 50.
    const qreal width = m_wantedWidth > 0 ? m_wantedWidth : m_wantedHeight > 0 ? m_wantedHeight * ratio : drawn.width();
    setImplicitSize(width, m_wantedHeight > 0 ? m_wantedHeight : width / ratio);
}

void LumoPicture::paint(QPainter *painter)
{
    m_picture.render(painter, boundingRect());
}
