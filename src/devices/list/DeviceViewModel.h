#pragma once

#include "DeviceScreenPreview.h"
#include "PresenceState.h"

#include "platform/messages/MessageReader.h"
#include "shell/pictures/RawImageProvider.h"

#include <QByteArray>
#include <QDateTime>
#include <QExplicitlySharedDataPointer>
#include <QList>
#include <QObject>
#include <QSharedData>
#include <QString>
#include <QtQml/qqmlregistration.h>

#include <memory>
#include <optional>

// One entry of the address book, as the host describes it. Records are shared and never change: who holds one keeps it
// as it was, whatever the lists show by now.
class DeviceViewModel
{
    Q_GADGET
    QML_VALUE_TYPE(deviceViewModel)
    Q_PROPERTY(QString uuid READ uuid CONSTANT)
    Q_PROPERTY(QString name READ name CONSTANT)
    Q_PROPERTY(QString onlineStatus READ onlineStatus CONSTANT)
    // A PresenceState. Compiled QML can't read an enumeration from a value.
    Q_PROPERTY(int presence READ presence CONSTANT)
    Q_PROPERTY(QString lastSeen READ lastSeen CONSTANT)
    Q_PROPERTY(QString lastConn READ lastConn CONSTANT)
    Q_PROPERTY(QDateTime lastConnTime READ lastConnTime CONSTANT)
    Q_PROPERTY(QString host READ host CONSTANT)
    Q_PROPERTY(QString os READ os CONSTANT)
    Q_PROPERTY(QString osIcon READ osIcon CONSTANT)
    Q_PROPERTY(QString serverVersion READ serverVersion CONSTANT)
    Q_PROPERTY(QString teamName READ teamName CONSTANT)
    Q_PROPERTY(QString folderName READ folderName CONSTANT)
    Q_PROPERTY(RawImageProvider thumbnail READ thumbnail CONSTANT)
    // A DeviceScreenPreview.
    Q_PROPERTY(int selectedPreview READ selectedPreview CONSTANT)
    Q_PROPERTY(int activeSessions READ activeSessions CONSTANT)
    Q_PROPERTY(QString sessionsText READ sessionsText CONSTANT)
    Q_PROPERTY(bool canRename READ canRename CONSTANT)
    Q_PROPERTY(bool canDelete READ canDelete CONSTANT)
public:
    // The screen as it was, in plain pixels.
    struct Thumbnail
    {
        QByteArray pixels;
        qint64 width = 0;
        qint64 height = 0;
        // Made of them when somebody first looks.
        mutable std::optional<RawImageProvider> picture;

        friend bool operator==(const Thumbnail &a, const Thumbnail &b)
        {
            return a.width == b.width && a.height == b.height && a.pixels == b.pixels;
        }
    };
    struct Data : QSharedData
    {
        QString name;
        QString uuid;
        QString onlineStatus;
        QString lastSeen;
        QString lastConn;
        QString host;
        QString os;
        QString serverVersion;
        QString teamName;
        QString browserSource;
        qint64 lastSeenEpoch = 0;
        qint64 lastConnEpoch = 0;
        qint64 activeSessions = 0;
        // Few devices of a long list have one.
        std::shared_ptr<const Thumbnail> thumbnail;
        DeviceScreenPreview::Value selectedPreview = DeviceScreenPreview::Thumbnail;
        PresenceState::Value presence = PresenceState::Unknown;
        bool notInTeam = false;
    };

    // An entry without any text.
    DeviceViewModel();

    // Throws a MessageError when a value has another type than it must have; a missing one is empty.
    static DeviceViewModel fromMap(MessageReader &reader);

    const QString &uuid() const { return m_data->uuid; }
    const QString &name() const { return m_data->name; }
    const QString &onlineStatus() const { return m_data->onlineStatus; }
    PresenceState::Value presence() const { return m_data->presence; }
    const QString &lastSeen() const { return m_data->lastSeen; }
    qint64 lastSeenEpoch() const { return m_data->lastSeenEpoch; }
    const QString &lastConn() const { return m_data->lastConn; }
    qint64 lastConnEpoch() const { return m_data->lastConnEpoch; }
    // Invalid when nobody has ever connected.
    QDateTime lastConnTime() const;
    const QString &host() const { return m_data->host; }
    const QString &os() const { return m_data->os; }
    QString osIcon() const { return getOsIcon(m_data->os); }
    const QString &serverVersion() const { return m_data->serverVersion; }
    const QString &teamName() const { return m_data->teamName; }
    // Where the device stands in its team, and nothing for one that is in none.
    QString folderName() const { return notInTeam() || teamName().isEmpty() ? QString() : u'/' + teamName(); }
    bool notInTeam() const { return m_data->notInTeam; }
    // The screen as it was. Null when there is no picture of it.
    RawImageProvider thumbnail() const;
    DeviceScreenPreview::Value selectedPreview() const { return m_data->selectedPreview; }
    qint64 activeSessions() const { return m_data->activeSessions; }
    // For a small badge; empty without sessions.
    QString sessionsText() const;

    // It comes from a Kelmoor Console, which alone names and removes its devices.
    bool isKelDevice() const { return m_data->browserSource == QLatin1StringView("KEL"); }
    bool canRename() const { return !isKelDevice(); }
    bool canDelete() const { return m_data->notInTeam && !isKelDevice(); }

    DeviceViewModel renamed(const QString &name) const;

    // The glyph for an operating system's description.
    static QString getOsIcon(const QString &os);

    friend bool operator==(const DeviceViewModel &a, const DeviceViewModel &b);

private:
    friend class DeviceReader;
    explicit DeviceViewModel(Data *data) : m_data(data) {}

    QExplicitlySharedDataPointer<const Data> m_data;
};
Q_DECLARE_TYPEINFO(DeviceViewModel, Q_RELOCATABLE_TYPE);
