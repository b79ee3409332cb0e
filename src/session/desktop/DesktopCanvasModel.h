#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QSizeF>

#include <optional>

// Which of the host's textures holds the remote desktop, and how large to draw it.
class DesktopCanvasModel : public QObject, public Shared<DesktopCanvasModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Undefined as long as there is no picture of the remote desktop.
    Q_PROPERTY(QVariant textureId READ textureId NOTIFY textureChanged)
    Q_PROPERTY(bool hasTexture READ hasTexture NOTIFY hasTextureChanged)
    // In logical pixels.
    Q_PROPERTY(QSizeF textureSize READ textureSize NOTIFY textureChanged)
public:
    explicit DesktopCanvasModel(BinaryMessenger &host);

    QVariant textureId() const { return m_textureId ? QVariant(*m_textureId) : QVariant(); }
    bool hasTexture() const { return m_textureId.has_value(); }
    QSizeF textureSize() const { return m_textureSize; }

signals:
    void textureChanged();
    void hasTextureChanged();

private:
    void setTexture(std::optional<qint64> id, QSizeF size);

    MethodChannel m_channel;
    std::optional<qint64> m_textureId;
    QSizeF m_textureSize{0, 0};
};
