#include "DesktopCanvasModel.h"

#include "IntegerList.h"

#include "shell/Registry.h"

DesktopCanvasModel::DesktopCanvasModel(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/updateTexInfoCh"))
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        take(call);
        return QVariant();
    });
}

DesktopCanvasModel *DesktopCanvasModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DesktopCanvasModel>();
}

void DesktopCanvasModel::take(const MethodCall &call)
{
    const bool hadTexture = hasTexture();
    if (call.is("updateTextureInfo")) {
        // The texture, the size of its part of the desktop, the size to draw it at, and where that part begins.
        const auto info = readIntegerList("DesktopCanvasModel", call, 7);
        if (!info)
            return;
        m_textureId = info->at(0);
        m_textureSize = QSizeF(double(info->at(3)), double(info->at(4)));
    } else if (call.is("clearTextureInfo")) {
        m_textureId.reset();
        m_textureSize = {0, 0};
    } else {
        return;
    }
    emit textureChanged();
    if (hasTexture() != hadTexture)
        emit hasTextureChanged();
}
