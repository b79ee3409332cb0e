#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// How fast a desktop that is larger than the screen moves when the pointer meets the edge.
class BumpScrollSpeedModel : public QObject, public Shared<BumpScrollSpeedModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(int speed READ speed NOTIFY speedChanged)
public:
    explicit BumpScrollSpeedModel(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.viewer/bumpScrollSpeed"))
    {
        m_channel.on("updateParam", [this](int speed) { m_speed = speed; });
        m_channel.onOther([this](const MethodCall &call) -> QVariant {
            throw MessageError(
                QStringLiteral("Unhandled function %1 on channel: %2").arg(call.method(), m_channel.name()));
        });
    }

    int speed() const { return m_speed; }

signals:
    void speedChanged();

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY_WITH_ARGS(BumpScrollSpeedModel, int, m_speed, 10, &BumpScrollSpeedModel::speedChanged)
};
