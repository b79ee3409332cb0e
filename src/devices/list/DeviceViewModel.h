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

#include <array>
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
    enum Text { Uuid, Name, OnlineStatus, LastSeen, LastConn, Host, Os, ServerVersion, TeamName, BrowserSource };
    static constexpr int textCount = BrowserSource + 1;

    // An entry without any text.
    DeviceViewModel();

    // Throws a MessageError when a value has another type than it must have; a missing one is empty.
    static DeviceViewModel fromMap(MessageReader &reader);

    // As the host has sent it: for whoever compares those of many devices, and needs no string of each.
    QByteArrayView utf8(Text text) const { return m_data->utf8(text); }

    QString uuid() const { return text(Uuid); }
    QString name() const { return text(Name); }
    QString onlineStatus() const { return text(OnlineStatus); }
    PresenceState::Value presence() const { return PresenceState::fromText(onlineStatus()); }
    QString lastSeen() const { return text(LastSeen); }
    qint64 lastSeenEpoch() const { return m_data->facts.lastSeenEpoch; }
    QString lastConn() const { return text(LastConn); }
    qint64 lastConnEpoch() const { return m_data->facts.lastConnEpoch; }
    // Invalid when nobody has ever connected.
    QDateTime lastConnTime() const;
    QString host() const { return text(Host); }
    QString os() const { return text(Os); }
    QString osIcon() const { return getOsIcon(os()); }
    QString serverVersion() const { return text(ServerVersion); }
    QString teamName() const { return text(TeamName); }
    // Where the device stands in its team, and nothing for one that is in none.
    QString folderName() const { return notInTeam() || utf8(TeamName).isEmpty() ? QString() : u'/' + teamName(); }
    bool notInTeam() const { return m_data->facts.notInTeam; }
    // The screen as it was. Null when there is no picture of it.
    RawImageProvider thumbnail() const;
    DeviceScreenPreview::Value selectedPreview() const { return m_data->facts.selectedPreview; }
    qint64 activeSessions() const { return m_data->facts.activeSessions; }
    // For a small badge; empty without sessions.
    QString sessionsText() const;

    // It comes from a Kelmoor Console, which alone names and removes its devices.
    bool isKelDevice() const { return utf8(BrowserSource) == "KEL"; }
    bool canRename() const { return !isKelDevice(); }
    bool canDelete() const { return m_data->facts.notInTeam && !isKelDevice(); }

    DeviceViewModel renamed(const QString &name) const;

    // The glyph for an operating system's description.
    static QString getOsIcon(const QString &os);

    friend bool operator==(const DeviceViewModel &a, const DeviceViewModel &b);

private:
    friend class DeviceReader;

    struct Facts
    {
        qint64 lastSeenEpoch = 0;
        qint64 lastConnEpoch = 0;
        qint64 activeSessions = 0;
        // Few devices of a long list have one.
        std::shared_ptr<const Thumbnail> thumbnail;
        DeviceScreenPreview::Value selectedPreview = DeviceScreenPreview::Thumbnail;
        bool notInTeam = false;
    };
    using Texts = std::array<QByteArrayView, textCount>;

    // Of thousands of devices a window shows a few, so the texts stay in the host's bytes until somebody wants them, one
    // behind the other in the same piece of memory as this.
    struct Data : QSharedData
    {
        static const Data *make(Facts facts, const Texts &texts);
        static void operator delete(void *memory) { ::operator delete(memory); }

        const char *begin() const { return reinterpret_cast<const char *>(this + 1); }
        QByteArrayView utf8(Text text) const
        {
            return {begin() + (text == 0 ? 0 : ends[text - 1]), begin() + ends[text]};
        }
        QByteArrayView allTexts() const { return {begin(), begin() + ends.back()}; }

        Facts facts;
        std::array<quint32, textCount> ends;

    private:
        explicit Data(Facts &&all) : facts(std::move(all)) {}
    };

    explicit DeviceViewModel(const Data *data) : m_data(data) {}
    QString text(Text text) const { return MessageReader::decodeText(utf8(text)); }

    QExplicitlySharedDataPointer<const Data> m_data;
};
Q_DECLARE_TYPEINFO(DeviceViewModel, Q_RELOCATABLE_TYPE);

// Where the first device with this id stands, or -1.
qsizetype placeOf(const QString &uuid, const QList<DeviceViewModel> &devices);
