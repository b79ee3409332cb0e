#pragma once

#include "shell/host_services/DazozevToDeviceService.h"

#include <QObject>
#include <QPointer>
#include <QtQml/qqmlregistration.h>

// Connects to devices of one view and marks the one that was asked for last, for two seconds: the session opens in a
// window of its own, and nothing here hears of it.
class DaDazozevHelper : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DazozevToDeviceService *service READ service WRITE setService NOTIFY serviceChanged REQUIRED)
    Q_PROPERTY(QString loadingDeviceUuid READ loadingDeviceUuid NOTIFY loadingDeviceUuidChanged)
public:
    using QObject::QObject;

    DazozevToDeviceService *service() const { return m_service; }
    void setService(DazozevToDeviceService *service);
    // Empty when no device is marked.
    const QString &loadingDeviceUuid() const { return m_loadingDeviceUuid; }

    Q_INVOKABLE void startDazozeving(const QString &uuid);

signals:
    void serviceChanged();
    void loadingDeviceUuidChanged();

private:
    void updateLoadingDeviceUuid(const QString &uuid);

    QPointer<DazozevToDeviceService> m_service;
    QString m_loadingDeviceUuid;
};
