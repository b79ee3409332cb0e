#pragma once

#include "shell/host_services/DazozevToDeviceService.h"

#include <QObject>
#include <QPointer>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

class QTimer;

// Connects to devices of one view, and marks each for two seconds: the session opens in a window of its own, and nothing
// here hears of it. Another press on a marked device opens no second one, and has the mark stay for two seconds more.
class DaDazozevHelper : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DazozevToDeviceService *service READ service WRITE setService NOTIFY serviceChanged REQUIRED)
    Q_PROPERTY(QStringList loadingDeviceUuids READ loadingDeviceUuids NOTIFY loadingDeviceUuidsChanged)
public:
    using QObject::QObject;

    DazozevToDeviceService *service() const { return m_service; }
    void setService(DazozevToDeviceService *service);
    QStringList loadingDeviceUuids() const { return m_marks.keys(); }

    Q_INVOKABLE void startDazozeving(const QString &uuid);

signals:
    void serviceChanged();
    void loadingDeviceUuidsChanged();

private:
    QPointer<DazozevToDeviceService> m_service;
    // Each ends by its timer.
    QHash<QString, QTimer *> m_marks;
};
