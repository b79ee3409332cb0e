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

inline DeviceReader::Key DeviceReader::readKey(MessageReader &reader, qsizetype place)
{
    if (place < qsizetype(m_order.size()) && reader.skipSame(m_order[place].bytes))
        return m_order[place].key;
    return readNewKey(reader, place);
}

DeviceReader::Key DeviceReader::readNewKey(MessageReader &reader, qsizetype place)
{
    const qsizetype start = reader.position();
    const QByteArrayView name = reader.readUtf8();
    const auto found = std::find(names.begin(), names.end(), std::string_view(name.data(), name.size()));
    const auto key = Key(found - names.begin());
    if (place < qsizetype(m_order.size()))
        m_order[place] = {reader.since(start), key};
    return key;
}

DeviceViewModel DeviceReader::read(MessageReader &reader)
{
    DeviceViewModel::Facts facts;
    DeviceViewModel::Texts texts;
    DeviceViewModel::Thumbnail thumbnail;
    bool hasSize[2] = {false, false};
    m_isMovable = true;

    const qsizetype size = reader.beginMap();
    for (qsizetype place = 0; place < size; ++place) {
        const Key key = readKey(reader, place);
        // Nothing at all counts like a missing key, but for the preview.
        if (reader.nextIsNull() && key != SelectedPreview) {
            reader.readNull();
            continue;
        }
        switch (key) {
        case LastSeenEpoch:
            facts.lastSeenEpoch = reader.readInt();
            break;
        case LastConnEpoch:
            facts.lastConnEpoch = reader.readInt();
            break;
        case DeviceName:
        case DeviceDetails:
            reader.readUtf8();
            break;
        case Width:
            thumbnail.width = reader.readInt();
            hasSize[0] = true;
            break;
        case Height:
            thumbnail.height = reader.readInt();
            hasSize[1] = true;
            break;
        case NotInTeam:
            facts.notInTeam = reader.readBool();
            break;
        case Thumbnail:
            thumbnail.pixels = reader.readBytes().toByteArray();
            break;
        case SelectedPreview: {
            const QByteArrayView preview = reader.readUtf8();
            bool isNumber = false;
            const int index = preview.toInt(&isNumber);
            if (!isNumber || index < DeviceScreenPreview::Thumbnail || index > DeviceScreenPreview::Laptop)
                throw MessageError(QStringLiteral("Expected a device picture from 0 to 3 as a text"));
            facts.selectedPreview = DeviceScreenPreview::Value(index);
            break;
        }
        case ActiveSessions:
            facts.activeSessions = reader.readInt();
            break;
        case Unknown:
            m_isMovable = m_isMovable && isNeverPadded(reader.nextType());
            reader.skip();
            break;
        default:
            texts[key] = reader.readUtf8();
        }
    }
    reader.end();

    if (!thumbnail.pixels.isNull()) {
        if (!hasSize[0] || !hasSize[1])
            throw MessageError(QStringLiteral("Expected a thumbnail's width and height"));
        facts.thumbnail = std::make_shared<const DeviceViewModel::Thumbnail>(std::move(thumbnail));
    }
    // A text that isn't one fails the list now, and not whoever looks at the device.
    const DeviceViewModel device(DeviceViewModel::Data::make(std::move(facts), texts));
    if (!MessageReader::isAscii(device.m_data->allTexts())) {
        for (const QByteArrayView text : texts)
            MessageReader::decodeText(text);
    }
    return device;
}
