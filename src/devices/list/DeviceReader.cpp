#include "DeviceReader.h"

#include "platform/messages/MessageError.h"

namespace {

bool isNeverPadded(ValueType type)
{
    switch (type) {
    case ValueType::Null:
    case ValueType::True:
    case ValueType::False:
    case ValueType::Int32:
    case ValueType::Int64:
    case ValueType::String:
    case ValueType::ByteArray:
        return true;
    default:
        return false;
    }
}

} // namespace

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
    const uchar second = utf8[std::min<qsizetype>(utf8.size() - 1, 1)];
    const size_t mixed = size_t(utf8.size()) * 31 + uchar(utf8.front()) * 7 + second * 37 + uchar(utf8.back());
    Text &text = m_texts[mixed % m_texts.size()];
    if (text.utf8 != utf8)
        text = {utf8, MessageReader::decodeText(utf8)};
    return text.text;
}

DeviceViewModel DeviceReader::read(MessageReader &reader)
{
    DeviceViewModel device(new DeviceViewModel::Data);
    auto &data = const_cast<DeviceViewModel::Data &>(*device.m_data);
    DeviceViewModel::Thumbnail thumbnail;
    bool hasSize[2] = {false, false};
    qsizetype place = 0;
    m_isMovable = true;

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
            thumbnail.width = value.readInt();
            hasSize[0] = true;
            break;
        case Height:
            thumbnail.height = value.readInt();
            hasSize[1] = true;
            break;
        case NotInTeam:
            data.notInTeam = value.readBool();
            break;
        case TeamName:
            data.teamName = repeated(value.readUtf8());
            break;
        case Thumbnail:
            thumbnail.pixels = value.readBytes().toByteArray();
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
            m_isMovable = m_isMovable && isNeverPadded(value.nextType());
            break;
        }
    });

    data.presence = PresenceState::fromText(data.onlineStatus);
    if (!thumbnail.pixels.isNull()) {
        if (!hasSize[0] || !hasSize[1])
            throw MessageError(QStringLiteral("Expected a thumbnail's width and height"));
        data.thumbnail = std::make_shared<const DeviceViewModel::Thumbnail>(std::move(thumbnail));
    }
    return device;
}
