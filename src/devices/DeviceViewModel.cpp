#include "DeviceViewModel.h"

#include "platform/MessageError.h"

#include <array>

// Reads a list's records one after another. They look much alike: their keys come in the same order, and most of their
// texts have just been read in another one.
class DeviceReader
{
public:
    DeviceViewModel read(MessageReader &reader);

private:
    enum Key : quint8 {
        Name,
        Uuid,
        OnlineStatus,
        LastSeen,
        LastSeenEpoch,
        LastConn,
        LastConnEpoch,
        Host,
        Os,
        ServerVersion,
        DeviceName,
        DeviceDetails,
        Width,
        Height,
        NotInTeam,
        TeamName,
        Thumbnail,
        SelectedPreview,
        ActiveSessions,
        BrowserSource,
        Unknown,
    };
    static constexpr std::array<std::string_view, Unknown> names = {
        "name",           "uuid",          "onlineStatus",
        "lastSeen",       "lastSeenEpoch", "lastConn",
        "lastConnEpoch",  "host",          "os",
        "serverVersion",  "deviceName",    "hostedremoteaccess_browser_deviceDetails",
        "width",          "height",        "notInTeam",
        "teamName",       "thumbnail",     "selectedPreview",
        "activeSessions", "browserSource",
    };

    static bool is(QByteArrayView name, Key key)
    {
        return key != Unknown && std::string_view(name.data(), name.size()) == names[key];
    }
    Key find(QByteArrayView name, qsizetype place);
    QString repeated(QByteArrayView utf8);

    // The keys in the order of the last record.
    std::array<Key, 32> m_order = {};
    struct Text
    {
        QByteArrayView utf8;
        QString text;
    };
    std::array<Text, 64> m_texts;
};

DeviceReader::Key DeviceReader::find(QByteArrayView name, qsizetype place)
{
    const bool remembered = place < qsizetype(m_order.size());
    if (remembered && is(name, m_order[place]))
        return m_order[place];
    int key = Name;
    while (key != Unknown && !is(name, Key(key)))
        ++key;
    if (remembered)
        m_order[place] = Key(key);
    return Key(key);
}

// For texts that many records share.
QString DeviceReader::repeated(QByteArrayView utf8)
{
    if (utf8.isEmpty())
        return {};
    const size_t mixed = size_t(utf8.size()) * 31 + uchar(utf8.front()) * 7 + uchar(utf8.back());
    Text &text = m_texts[mixed % m_texts.size()];
    if (text.utf8 != utf8)
        text = {utf8, MessageReader::decodeText(utf8)};
    return text.text;
}

DeviceViewModel DeviceReader::read(MessageReader &reader)
{
    DeviceViewModel device(new DeviceViewModel::Data);
    auto &data = const_cast<DeviceViewModel::Data &>(*device.m_data);
    qint64 width = 0;
    qint64 height = 0;
    bool hasSize[2] = {false, false};
    qsizetype place = 0;

    reader.readMap([&](QByteArrayView name, MessageReader &value) {
        const Key key = find(name, place++);
        // Nothing at all counts like a missing key, but for the preview.
        if (value.nextIsNull() && key != SelectedPreview)
            return;
        switch (key) {
        case Name:
            data.name = value.readString();
            break;
        case Uuid:
            data.uuid = value.readString();
            break;
        case OnlineStatus:
            data.onlineStatus = repeated(value.readUtf8());
            break;
        case LastSeen:
            data.lastSeen = repeated(value.readUtf8());
            break;
        case LastSeenEpoch:
            data.lastSeenEpoch = value.readInt();
            break;
        case LastConn:
            data.lastConn = repeated(value.readUtf8());
            break;
        case LastConnEpoch:
            data.lastConnEpoch = value.readInt();
            break;
        case Host:
            data.host = value.readString();
            break;
        case Os:
            data.os = repeated(value.readUtf8());
            break;
        case ServerVersion:
            data.serverVersion = repeated(value.readUtf8());
            break;
        case DeviceName:
        case DeviceDetails:
            value.readUtf8();
            break;
        case Width:
            width = value.readInt();
            hasSize[0] = true;
            break;
        case Height:
            height = value.readInt();
            hasSize[1] = true;
            break;
        case NotInTeam:
            data.notInTeam = value.readBool();
            break;
        case TeamName:
            data.teamName = repeated(value.readUtf8());
            break;
        case Thumbnail:
            data.thumbnail = value.readBytes().toByteArray();
            break;
        case SelectedPreview: {
            const QByteArrayView preview = value.readUtf8();
            bool isNumber = false;
            const int index = preview.toInt(&isNumber);
            if (!isNumber || index < DeviceScreenPreview::Thumbnail || index > DeviceScreenPreview::Laptop)
                throw MessageError(QStringLiteral("Expected a device picture from 0 to 3 as a text"));
            data.selectedPreview = DeviceScreenPreview::Value(index);
            break;
        }
        case ActiveSessions:
            data.activeSessions = value.readInt();
            break;
        case BrowserSource:
            data.browserSource = repeated(value.readUtf8());
            break;
        case Unknown:
            break;
        }
    });

    data.presence = PresenceState::fromText(data.onlineStatus);
    if (!data.thumbnail.isNull()) {
        if (!hasSize[0] || !hasSize[1])
            throw MessageError(QStringLiteral("Expected a thumbnail's width and height"));
        // One with too few pixels can't be drawn.
        constexpr qint64 largest = 16384;
        if (width > 0 && height > 0 && width <= largest && height <= largest
            && data.thumbnail.size() >= width * height * 4)
            data.thumbnailSize = QSize(int(width), int(height));
        else
            data.thumbnail.clear();
    }
    return device;
}

DeviceViewModel::DeviceViewModel()
{
    static const QExplicitlySharedDataPointer<const Data> empty(new Data);
    m_data = empty;
}

DeviceViewModel DeviceViewModel::fromMap(MessageReader &reader)
{
    return DeviceReader().read(reader);
}

QList<DeviceViewModel> DeviceViewModel::fromList(MessageReader reader)
{
    QList<DeviceViewModel> devices;
    DeviceReader records;
    reader.readList([&](MessageReader &item) { devices.append(records.read(item)); });
    return devices;
}

DeviceViewModel DeviceViewModel::renamed(const QString &name) const
{
    auto *data = new Data(*m_data);
    data->name = name;
    return DeviceViewModel(data);
}

QString DeviceViewModel::getOsIcon(const QString &os)
{
    static constexpr std::pair<QLatin1StringView, QLatin1StringView> icons[] = {
        {QLatin1StringView("ios"), QLatin1StringView("apple")},
        {QLatin1StringView("mac os"), QLatin1StringView("apple")},
        {QLatin1StringView("android"), QLatin1StringView("android")},
        {QLatin1StringView("windows"), QLatin1StringView("microsoft-windows")},
        {QLatin1StringView("ubuntu"), QLatin1StringView("linux")},
    };
    for (const auto &[system, icon] : icons) {
        if (os.contains(system, Qt::CaseInsensitive))
            return icon;
    }
    return QStringLiteral("monitor");
}

bool operator==(const DeviceViewModel &a, const DeviceViewModel &b)
{
    if (a.m_data == b.m_data)
        return true;
    const auto content = [](const DeviceViewModel::Data &data) {
        return std::tie(data.uuid, data.name, data.onlineStatus, data.lastSeen, data.lastSeenEpoch, data.lastConn,
                        data.lastConnEpoch, data.host, data.os, data.serverVersion, data.teamName, data.browserSource,
                        data.activeSessions, data.selectedPreview, data.notInTeam, data.thumbnailSize, data.thumbnail);
    };
    return content(*a.m_data) == content(*b.m_data);
}
