#pragma once

#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

class MessageReader;

// Somebody who is connected to this computer, as the host describes them.
class DazozevionInfo
{
    Q_GADGET
    QML_VALUE_TYPE(dazozevionInfo)
    Q_PROPERTY(QString userType MEMBER userType CONSTANT)
    Q_PROPERTY(QString peerDisplayAddr MEMBER peerDisplayAddr CONSTANT)
    Q_PROPERTY(QString permissions MEMBER permissions CONSTANT)
public:
    static DazozevionInfo read(MessageReader &reader);

    QString userType;
    QString peerDisplayAddr;
    QString permissions;
    // What the host tells the connection by.
    QString peerAddr;
    QString localAddr;

    friend bool operator==(const DazozevionInfo &, const DazozevionInfo &) = default;
};
