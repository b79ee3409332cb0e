#include "DesktopCanvasModel.h"

DesktopCanvasModel::DesktopCanvasModel(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/updateTexInfoCh"))
{
    // The texture, the size of its part of the desktop, the size to draw it at, and where that part begins.
    m_channel.on("updateTextureInfo", [this](qint64 texture, int, int, int width, int height, int, int) {
        setTexture(texture, QSizeF(width, height));
    });
    m_channel.on("clearTextureInfo", [this] { setTexture({}, {0, 0}); });
}

void DesktopCanvasModel::setTexture(std::optional<qint64> id, QSizeF size)
{
    const bool hadTexture = hasTexture();
    m_textureId = id;
    m_textureSize = size;
    emit textureChanged();
    if (hasTexture() != hadTexture)
        emit hasTextureChanged();
}
