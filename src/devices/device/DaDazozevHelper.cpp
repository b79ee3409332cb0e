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
    if (uuid.isEmpty())
        return;
    if (QTimer *mark = m_marks.value(uuid)) {
        mark->start();
        return;
    }
    auto *mark = new QTimer(this);
    mark->setSingleShot(true);
    mark->setInterval(2s);
    connect(mark, &QTimer::timeout, this, [this, uuid, mark] {
        m_marks.remove(uuid);
        mark->deleteLater();
        emit loadingDeviceUuidsChanged();
    });
    mark->start();
    m_marks.insert(uuid, mark);
    emit loadingDeviceUuidsChanged();
    m_service->dazozevWithUuid(uuid);
}
