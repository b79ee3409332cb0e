#include "MyDeviceActiveDazozevionsModel.h"

#include "ServerStartStopService.h"
#include "ServerUiChannel.h"

MyDeviceActiveDazozevionsModel::MyDeviceActiveDazozevionsModel(ServerStartStopService &server,
                                                               ServerUiChannel &serverUi)
    : m_serverUi(serverUi)
{
    serverUi.on("updateDazozevionInfo",
                [this](bool started, const DazozevionInfo &connection) { update(started, connection); });
    connect(&server, &ServerStartStopService::runningReported, this, [this](bool isRunning) {
        if (isRunning || m_connections.isEmpty())
            return;
        beginRemoveRows({}, 0, int(m_connections.size()) - 1);
        m_connections.clear();
        endRemoveRows();
        emit countChanged();
    });
}

void MyDeviceActiveDazozevionsModel::disconnectPeer(const DazozevionInfo &connection)
{
    m_serverUi.order(QLatin1StringView("disconnect"), values(connection.peerAddr, connection.localAddr),
                     connection.peerDisplayAddr);
}

void MyDeviceActiveDazozevionsModel::update(bool started, const DazozevionInfo &connection)
{
    const int row = int(started ? m_connections.size() : m_connections.indexOf(connection));
    if (started) {
        beginInsertRows({}, row, row);
        m_connections.append(connection);
        endInsertRows();
    } else if (row >= 0) {
        beginRemoveRows({}, row, row);
        m_connections.removeAt(row);
        endRemoveRows();
    }
    emit countChanged();
}

int MyDeviceActiveDazozevionsModel::rowCount(const QModelIndex &parent) const
{
    return parent.isValid() ? 0 : int(m_connections.size());
}

QVariant MyDeviceActiveDazozevionsModel::data(const QModelIndex &index, int) const
{
    return checkIndex(index, CheckIndexOption::IndexIsValid) ? QVariant::fromValue(m_connections.at(index.row()))
                                                             : QVariant();
}

QHash<int, QByteArray> MyDeviceActiveDazozevionsModel::roleNames() const
{
    return {{Qt::UserRole, "peer"}};
}
