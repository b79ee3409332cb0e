#include "DaDazozevHelper.h"

#include <QTimer>

#include <chrono>

using namespace std::chrono_literals;

void DaDazozevHelper::setService(DazozevToDeviceService *service)
{
    if (m_service == service)
        return;
    m_service = service;
    emit serviceChanged();
}

void DaDazozevHelper::startDazozeving(const QString &uuid)
{
    // A second press, or a key that is held.
    if (uuid == m_loadingDeviceUuid)
        return;
    updateLoadingDeviceUuid(uuid);
    m_service->dazozevWithUuid(uuid);
    QTimer::singleShot(2s, this, [this] { updateLoadingDeviceUuid({}); });
}

void DaDazozevHelper::updateLoadingDeviceUuid(const QString &uuid)
{
    m_loadingDeviceUuid = uuid;
    emit loadingDeviceUuidChanged();
}
