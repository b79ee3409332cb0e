#include "DaDazozevHelper.h"

#include <QTimer>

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
    constexpr int quick = 1000;
    if (uuid.isEmpty() || (uuid == m_loadingDeviceUuid && m_sinceLast.elapsed() < quick))
        return;
    m_sinceLast.start();
    mark(uuid);
    m_service->dazozevWithUuid(uuid);
    m_marking = std::make_unique<QObject>();
    QTimer::singleShot(2s, m_marking.get(), [this] { mark({}); });
}

void DaDazozevHelper::mark(const QString &uuid)
{
    if (uuid == m_loadingDeviceUuid)
        return;
    m_loadingDeviceUuid = uuid;
    emit loadingDeviceUuidChanged();
}
