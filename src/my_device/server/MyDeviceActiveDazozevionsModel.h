#pragma once

#include "DazozevionInfo.h"

#include "platform/window/Shared.h"

#include <QAbstractListModel>
#include <QQmlEngine>

class ServerStartStopService;
class ServerUiChannel;

// Who is connected to this computer now, in the order in which they came.
class MyDeviceActiveDazozevionsModel : public QAbstractListModel, public Shared<MyDeviceActiveDazozevionsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool hasActiveConns READ hasActiveConns NOTIFY countChanged)
public:
    MyDeviceActiveDazozevionsModel(ServerStartStopService &server, ServerUiChannel &serverUi);

    const QList<DazozevionInfo> &connections() const { return m_connections; }
    bool hasActiveConns() const { return !m_connections.isEmpty(); }

    // They are listed until the host says that they have gone.
    Q_INVOKABLE void disconnectPeer(const DazozevionInfo &connection);

    int rowCount(const QModelIndex &parent = {}) const override;
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void countChanged();

private:
    void update(bool started, const DazozevionInfo &connection);

    ServerUiChannel &m_serverUi;
    QList<DazozevionInfo> m_connections;
};
