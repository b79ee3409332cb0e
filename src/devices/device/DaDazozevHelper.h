#pragma once

#include "shell/host_services/DazozevToDeviceService.h"

#include <QElapsedTimer>
#include <QObject>
#include <QPointer>
#include <QtQml/qqmlregistration.h>

#include <memory>

// Connects to devices of one view, and marks the last one for two seconds: the session opens in a window of its own, and
// nothing here hears of it. Whoever got no session can try again at once; only the second of two quick presses is none.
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
    const QString &loadingDeviceUuid() const { return m_loadingDeviceUuid; }

    Q_INVOKABLE void startDazozeving(const QString &uuid);

signals:
    void serviceChanged();
    void loadingDeviceUuidChanged();

private:
    void mark(const QString &uuid);

    QPointer<DazozevToDeviceService> m_service;
    QString m_loadingDeviceUuid;
    QElapsedTimer m_sinceLast;
    std::unique_ptr<QObject> m_marking;
};
