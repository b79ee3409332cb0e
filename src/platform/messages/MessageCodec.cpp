/*
 * Translates QVariants into tagged binary values and back. writeValue() chooses by type id, then
 * by exact meta type for ValueMap and the number arrays, and throws MessageError for the rest.
 * readValueOfType() is given the tag and reads what follows it. Containers go back through the
 * buffer for their items, so they can nest. A round trip doesn't keep all types: a float comes
 * back as a double, a QStringList as a QVariantList, and a small qint64 as an int.
 */
#include "MessageCodec.h"

#include "MessageError.h"
#include "MessageReader.h"
#include "MessageWriter.h"
#include "ValueMap.h"

#include <QStringList>
#include <QtEndian>

#include <cstring>

namespace {

// Matches the exact type and converts nothing. The pointer leads into the value itself and is
// valid only as long as that.
template <typename Type> const Type *heldAs(const QVariant &value)
{
    return value.metaType() == QMetaType::fromType<Type>() ? static_cast<const Type *>(value.constData()) : nullptr;
}

template <typename Item> void writeArray(MessageWriter &buffer, ValueType type, const QList<Item> &items)
{
    buffer.writeType(type);
    buffer.writeSize(items.size());
    // The padding depends on where the size ended: if that is at byte 10, doubles start at 16.
    // readArray() has to align at the same point, or it would take padding for items.
    buffer.alignTo(sizeof(Item));
    for (const Item item : items) {
        const Item little = qToLittleEndian(item);
        buffer.writeRaw(&little, sizeof little);
    }
}

template <typename Item> QVariant readArray(MessageReader &buffer)
{
    const qsizetype size = buffer.readSize();
    buffer.alignTo(sizeof(Item));
    // The size counts items, not bytes: 3 doubles take 24 bytes.
    const QByteArrayView bytes = buffer.readRaw(size * qsizetype(sizeof(Item)));
    QList<Item> items(size);
    if (size > 0)
        qFromLittleEndian<Item>(bytes.data(), size, items.data());
    return QVariant::fromValue(items);
}

// A number gets the same type from 4 bytes or 8: 5 becomes an int either way, while 2147483648
// would turn negative as a qint32, so it fails the comparison and stays a qint64.
QVariant integer(qint64 value)
{
    return value == qint32(value) ? QVariant(qint32(value)) : QVariant(value);
}

QVariant readMap(MessageReader &buffer)
{
    ValueMap pairs;
    bool onlyTexts = true;
    for (qsizetype left = buffer.readSize(); left > 0; --left) {
        QVariant key = buffer.readValue();
        onlyTexts = onlyTexts && key.typeId() == QMetaType::QString;
        QVariant value = buffer.readValue();
        pairs.emplaceBack(std::move(key), std::move(value));
    }
    // One key that isn't a text is enough to keep the pairs as they came, in their order. An empty
    // map has no such key and becomes a QVariantMap.
    if (!onlyTexts)
        return QVariant::fromValue(pairs);
    QVariantMap map;
    // From here on the entries are sorted by key, and of two equal keys the later value stays.
    for (const auto &[key, value] : std::as_const(pairs))
        map.insert(key.toString(), value);
    return map;
}

} // namespace

const MessageCodec &MessageCodec::standard()
{
    static const struct Standard : MessageCodec
    {
    } codec;
    return codec;
}

void MessageCodec::writeValue(MessageWriter &buffer, const QVariant &value) const
{
    switch (value.typeId()) {
    case QMetaType::UnknownType:
    case QMetaType::Nullptr:
        return buffer.writeNull();
    case QMetaType::Bool:
        return buffer.writeBool(value.toBool());
    // All of these fit into a qint64. A quint64 isn't among them and ends at the error below.
    case QMetaType::Int:
    case QMetaType::UInt:
    case QMetaType::Long:
    case QMetaType::LongLong:
    case QMetaType::Short:
    case QMetaType::UShort:
    case QMetaType::SChar:
    case QMetaType::UChar:
        return buffer.writeInt(value.toLongLong());
    case QMetaType::Double:
    case QMetaType::Float:
        return buffer.writeDouble(value.toDouble());
    case QMetaType::QString:
        return buffer.writeString(value.toString());
    case QMetaType::QByteArray:
        return buffer.writeBytes(value.toByteArray());
    case QMetaType::QStringList: {
        const QStringList items = value.toStringList();
        buffer.writeListSize(items.size());
        for (const QString &item : items)
            buffer.writeString(item);
        return;
    }
    case QMetaType::QVariantList: {
        const QVariantList items = value.toList();
        buffer.writeListSize(items.size());
        for (const QVariant &item : items)
            buffer.writeValue(item);
        return;
    }
    case QMetaType::QVariantMap: {
        const QVariantMap map = value.toMap();
        buffer.writeMapSize(map.size());
        for (auto entry = map.begin(); entry != map.end(); ++entry) {
            buffer.writeString(entry.key());
            buffer.writeValue(entry.value());
        }
        return;
    }
    default:
        break;
    }
    // These types get their ids at run time, so they can't be cases of the switch.
    if (const auto *map = heldAs<ValueMap>(value)) {
        buffer.writeMapSize(map->size());
        for (const auto &[key, item] : *map) {
            buffer.writeValue(key);
            buffer.writeValue(item);
        }
    } else if (const auto *int32s = heldAs<QList<qint32>>(value)) {
        writeArray(buffer, ValueType::Int32Array, *int32s);
    } else if (const auto *int64s = heldAs<QList<qint64>>(value)) {
        writeArray(buffer, ValueType::Int64Array, *int64s);
    } else if (const auto *doubles = heldAs<QList<double>>(value)) {
        writeArray(buffer, ValueType::DoubleArray, *doubles);
    } else if (const auto *floats = heldAs<QList<float>>(value)) {
        writeArray(buffer, ValueType::FloatArray, *floats);
    } else {
        // This may happen in the middle of a list, with its size and first items already in the
        // buffer. MethodChannel::begin() clears such remains before the next call.
        throw MessageError(QStringLiteral("A %1 can't be sent in a message").arg(QLatin1String(value.typeName())));
    }
}

QVariant MessageCodec::readValueOfType(ValueType type, MessageReader &buffer) const
{
    switch (type) {
    case ValueType::Null:
        return {};
    case ValueType::True:
        return true;
    case ValueType::False:
        return false;
    case ValueType::Int32:
        return qFromLittleEndian<qint32>(buffer.readRaw(4).data());
    case ValueType::Int64:
        return integer(qFromLittleEndian<qint64>(buffer.readRaw(8).data()));
    case ValueType::LargeInt: {
        // The number comes as hexadecimal text: ff gives the int 255. What exceeds a qint64, such
        // as 8000000000000000, is returned as the digits themselves.
        const QByteArrayView digits = buffer.readRaw(buffer.readSize());
        bool ok = false;
        const qint64 value = digits.toByteArray().toLongLong(&ok, 16);
        return ok ? integer(value) : QVariant(digits.toByteArray());
    }
    case ValueType::Double:
        // A single double is padded like an array of them; the Int64 above is not.
        buffer.alignTo(8);
        return qFromLittleEndian<double>(buffer.readRaw(8).data());
    case ValueType::String:
        return MessageReader::decodeText(buffer.readRaw(buffer.readSize()));
    case ValueType::ByteArray:
        return buffer.readRaw(buffer.readSize()).toByteArray();
    case ValueType::Int32Array:
        return readArray<qint32>(buffer);
    case ValueType::Int64Array:
        return readArray<qint64>(buffer);
    case ValueType::DoubleArray:
        return readArray<double>(buffer);
    case ValueType::FloatArray:
        return readArray<float>(buffer);
    case ValueType::List: {
        QVariantList items;
        for (qsizetype left = buffer.readSize(); left > 0; --left)
            items.append(buffer.readValue());
        return items;
    }
    case ValueType::Map:
        return readMap(buffer);
    }
    // Reached by a type that has no case above. Its length is unknown, so nothing after it could
    // be read either.
    throw MessageError(QStringLiteral("Message corrupted: there is no value of type %1").arg(int(type)));
}
