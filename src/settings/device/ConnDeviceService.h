#pragma once

#include "DeviceData.h"

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <functional>

// The record of the computer whose settings are open. The host pushes it anew after each change.
class ConnDeviceService : public QObject, public Shared<ConnDeviceService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool hasDevice READ hasDevice NOTIFY deviceChanged)
    Q_PROPERTY(DeviceData device READ device NOTIFY deviceChanged)
public:
    ConnDeviceService(BinaryMessenger &host, int windowId);

    bool hasDevice() const { return m_device.has_value(); }
    DeviceData device() const { return m_device.value_or(DeviceData()); }

    // Of the computer whose store was opened last, which has this id; without one it is that of the session. A late record
    // of another one is passed over.
    Q_INVOKABLE void fetchDeviceData(const QString &uuid = {});
    Q_INVOKABLE void setFriendlyName(const QString &name);
    Q_INVOKABLE void setHost(const QString &host);
    void setScaling(const QString &scaling, QObject *context, const std::function<void()> &refused);
    Q_INVOKABLE void setScreenPreview(int preview);
    // The passwords and pictures that the host keeps of this computer.
    Q_INVOKABLE void forgetSensitiveData();

signals:
    void deviceChanged();

private:
    NativeChannel m_channel;
    NativeChannel m_forgetting;
    int m_windowId;
    QString m_uuid;
    std::optional<DeviceData> m_device;
};
