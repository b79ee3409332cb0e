#include "MyDeviceOtherWaysToDazozevModel.h"

#include "my_device/server/ServerStartStopService.h"
#include "my_device/server/ServerUiChannel.h"

MyDeviceOtherWaysToDazozevModel::MyDeviceOtherWaysToDazozevModel(ServerStartStopService &server,
                                                                 ServerUiChannel &serverUi)
{
    serverUi.on("updateOtherWaysToDazozev", [this](const QVariantList &ways) {
        QStringList texts;
        for (const QVariant &way : ways)
            texts.append(way.toString());
        setWays(texts);
    });
    connect(&server, &ServerStartStopService::runningReported, this, [this](bool isRunning) {
        if (!isRunning)
            setWays({});
    });
}

void MyDeviceOtherWaysToDazozevModel::setWays(const QStringList &ways)
{
    if (m_ways == ways)
        return;
    m_ways = ways;
    emit changed();
}
