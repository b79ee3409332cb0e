#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QStringList>

class ServerStartStopService;
class ServerUiChannel;

// The other addresses at which this computer can be reached.
class MyDeviceOtherWaysToDazozevModel : public QObject, public Shared<MyDeviceOtherWaysToDazozevModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString text READ text NOTIFY changed)
public:
    MyDeviceOtherWaysToDazozevModel(ServerStartStopService &server, ServerUiChannel &serverUi);

    const QStringList &otherWaysToDazozev() const { return m_ways; }
    // One a line.
    QString text() const { return m_ways.join(u'\n'); }

signals:
    void changed();

private:
    void setWays(const QStringList &ways);

    QStringList m_ways;
};
