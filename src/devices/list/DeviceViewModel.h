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

#include <optional>

// What the host tells of a device, by the names that it has there. Another value is another line here, and views have it as
// `device.name`.
#define DEVICE_FIELDS(FIELD)      \
    FIELD(QString, uuid)          \
    FIELD(QString, name)          \
    FIELD(QString, onlineStatus)  \
    FIELD(QString, lastSeen)      \
    FIELD(qint64, lastSeenEpoch)  \
    FIELD(QString, lastConn)      \
    FIELD(qint64, lastConnEpoch)  \
    FIELD(QString, host)          \
    FIELD(QString, os)            \
    FIELD(QString, serverVersion) \
    FIELD(bool, notInTeam)        \
    FIELD(QString, teamName)      \
    FIELD(qint64, activeSessions) \
    FIELD(QString, browserSource)

#define DEVICE_PROPERTY(Type, name) Q_PROPERTY(Type name READ name CONSTANT)
#define DEVICE_MEMBER(Type, name) Type name{};
#define DEVICE_GETTER(Type, name)   \
    const Type &name() const        \
    {                               \
        return m_data->fields.name; \
    }

// One entry of the address book, as the host describes it. Records are shared and never change: who holds one keeps it
// as it was, whatever the lists show by now.
class DeviceViewModel
{
    Q_GADGET
    QML_VALUE_TYPE(deviceViewModel)
    DEVICE_FIELDS(DEVICE_PROPERTY)
    // A PresenceState. Compiled QML can't read an enumeration from a value.
    Q_PROPERTY(int presence READ presence CONSTANT)
    Q_PROPERTY(QDateTime lastConnTime READ lastConnTime CONSTANT)
    Q_PROPERTY(QString osIcon READ osIcon CONSTANT)
    Q_PROPERTY(QString folderName READ folderName CONSTANT)
    Q_PROPERTY(RawImageProvider thumbnail READ thumbnail CONSTANT)
    // A DeviceScreenPreview.
    Q_PROPERTY(int selectedPreview READ selectedPreview CONSTANT)
    Q_PROPERTY(QString sessionsText READ sessionsText CONSTANT)
    Q_PROPERTY(bool canRename READ canRename CONSTANT)
    Q_PROPERTY(bool canDelete READ canDelete CONSTANT)
public:
    // An entry without any text.
    DeviceViewModel();

    // Throws a MessageError when a value has another type than it must have; a missing one is empty.
    static DeviceViewModel fromMap(MessageReader &reader);

    DEVICE_FIELDS(DEVICE_GETTER)
    PresenceState::Value presence() const { return PresenceState::fromText(onlineStatus()); }
    // Invalid when nobody has ever connected.
    QDateTime lastConnTime() const;
    QString osIcon() const { return getOsIcon(os()); }
    // Where the device stands in its team, and nothing for one that is in none.
    QString folderName() const { return notInTeam() || teamName().isEmpty() ? QString() : u'/' + teamName(); }
    // The screen as it was. Null when there is no picture of it.
    RawImageProvider thumbnail() const;
    DeviceScreenPreview::Value selectedPreview() const { return m_data->fields.selectedPreview; }
    // For a small badge; empty without sessions.
    QString sessionsText() const;

    // It comes from a Kelmoor Console, which alone names and removes its devices.
    bool isKelDevice() const { return browserSource() == QLatin1StringView("KEL"); }
    bool canRename() const { return !isKelDevice(); }
    bool canDelete() const { return notInTeam() && !isKelDevice(); }

    DeviceViewModel renamed(const QString &name) const;

    // The glyph for an operating system's description.
    static QString getOsIcon(const QString &os);

    friend bool operator==(const DeviceViewModel &a, const DeviceViewModel &b)
    {
        return a.m_data == b.m_data || a.m_data->fields == b.m_data->fields;
    }

private:
    struct Fields
    {
        DEVICE_FIELDS(DEVICE_MEMBER)
        DeviceScreenPreview::Value selectedPreview = DeviceScreenPreview::Thumbnail;
        // Plain pixels.
        QByteArray thumbnail;
        qint64 width = 0;
        qint64 height = 0;

        friend bool operator==(const Fields &, const Fields &) = default;
    };
    struct Data : QSharedData
    {
        Fields fields;
        // Made of the pixels when somebody first looks.
        mutable std::optional<RawImageProvider> picture;
    };

    explicit DeviceViewModel(const Data *data) : m_data(data) {}

    QExplicitlySharedDataPointer<const Data> m_data;
};
Q_DECLARE_TYPEINFO(DeviceViewModel, Q_RELOCATABLE_TYPE);

// Where the first device with this id stands, or -1.
qsizetype placeOf(const QString &uuid, const QList<DeviceViewModel> &devices);
