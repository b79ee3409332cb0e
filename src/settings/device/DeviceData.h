#pragma once

#include "shell/pictures/RawImageProvider.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

class MessageReader;

// What the host keeps of one saved computer, or of the one that the session is connected to.
class DeviceData
{
    Q_GADGET
    QML_VALUE_TYPE(deviceData)
    Q_PROPERTY(QString uuid MEMBER uuid CONSTANT)
    Q_PROPERTY(QString host MEMBER host CONSTANT)
    Q_PROPERTY(bool editableHost MEMBER editableHost CONSTANT)
    Q_PROPERTY(bool isCurrentSession MEMBER isCurrentSession CONSTANT)
    Q_PROPERTY(QString nameInTeam MEMBER nameInTeam CONSTANT)
    Q_PROPERTY(QString friendlyName MEMBER friendlyName CONSTANT)
    Q_PROPERTY(QString catchphrase MEMBER catchphrase CONSTANT)
    Q_PROPERTY(QString signature MEMBER signature CONSTANT)
    Q_PROPERTY(QString username MEMBER username CONSTANT)
    Q_PROPERTY(bool isKelDevice MEMBER isKelDevice CONSTANT)
    Q_PROPERTY(int selectedPreview MEMBER selectedPreview CONSTANT)
    Q_PROPERTY(QString thumbnail READ thumbnailSource CONSTANT)
public:
    static DeviceData read(MessageReader &reader);

    QString uuid;
    QString host;
    bool editableHost = false;
    bool isCurrentSession = false;
    // These may be missing, which is the same as empty.
    QString nameInTeam;
    QString friendlyName;
    QString catchphrase;
    QString signature;
    QString username;
    // It belongs to a Kelmoor Console, which names it.
    bool isKelDevice = false;
    // The picture that stands for it: its own screen, a desktop, a phone or a laptop.
    int selectedPreview = 0;
    RawImageProvider thumbnail;

    QString thumbnailSource() const { return thumbnail.source(); }
};
