/*
 * Adds typed records to the standard values, through readers and writers looked up by type ID.
 * writeValue() puts the ID before a record, and readValueOfType() finds the reader by that byte;
 * what is neither a record nor a list of them goes to the base class. The shared codec has to be
 * set up once by initialise() before nativeCodec() is asked for it.
 */
#include "NativeMessageCodec.h"

#include "MessageError.h"
#include "MessageReader.h"
#include "MessageWriter.h"

#include <stdexcept>

namespace {

// A single record with this type ID would be taken for a list when read, so no record may use it.
constexpr auto listOfOneType = ValueType(128);

std::unique_ptr<NativeMessageCodec> &windowCodec()
{
    static std::unique_ptr<NativeMessageCodec> codec;
    return codec;
}

} // namespace

NativeMessageCodec::NativeMessageCodec(NativeTypeReaders readers, NativeTypeWriters writers)
    : m_readers(std::move(readers)), m_writers(std::move(writers))
{
}

void NativeMessageCodec::initialise(NativeTypeReaders readers, NativeTypeWriters writers)
{
    // nativeCodec() hands out references, which replacing the codec would leave dangling.
    if (windowCodec())
        throw std::logic_error("NativeMessageCodec has already been initialised");
    windowCodec() = std::make_unique<NativeMessageCodec>(std::move(readers), std::move(writers));
}

const NativeMessageCodec &NativeMessageCodec::nativeCodec()
{
    if (!windowCodec())
        throw std::logic_error("NativeMessageCodec hasn't been initialised");
    return *windowCodec();
}

const NativeTypeWriter &NativeMessageCodec::writerFor(const NativeSerializable &value) const
{
    const auto writer = m_writers.constFind(value.typeId());
    if (writer == m_writers.constEnd())
        throw MessageError(QStringLiteral("No writer registered for type ID %1 of %2")
                               .arg(value.typeId())
                               .arg(QLatin1String(value.typeName())));
    return *writer;
}

void NativeMessageCodec::writeValue(MessageWriter &buffer, const QVariant &value) const
{
    if (value.metaType() == QMetaType::fromType<NativeValue>()) {
        const NativeValue record = value.value<NativeValue>();
        if (!record)
            return buffer.writeNull();
        // Looked up before the ID is written, so a missing writer leaves no stray byte in the
        // buffer.
        const NativeTypeWriter &write = writerFor(*record);
        buffer.writeByte(record->typeId());
        write(*this, buffer, *record);
        return;
    }
    if (value.metaType() == QMetaType::fromType<NativeValueList>()) {
        const NativeValueList records = value.value<NativeValueList>();
        buffer.writeType(listOfOneType);
        buffer.writeSize(records.size());
        // With no first record there is no type to name; the reader stops after a size of 0 as
        // well.
        if (records.isEmpty())
            return;
        const quint8 common = records.first()->typeId();
        const NativeTypeWriter &write = writerFor(*records.first());
        buffer.writeByte(common);
        for (const NativeValue &record : records) {
            // Items carry no ID of their own, so one of another type would be read back by the
            // wrong reader.
            if (record->typeId() != common)
                throw MessageError(
                    QStringLiteral("All items in a List<NativeSerializable> must share type ID %1; found %2 of %3")
                        .arg(common)
                        .arg(record->typeId())
                        .arg(QLatin1String(record->typeName())));
            write(*this, buffer, *record);
        }
        return;
    }
    MessageCodec::writeValue(buffer, value);
}

QVariant NativeMessageCodec::readValueOfType(ValueType type, MessageReader &buffer) const
{
    if (type == listOfOneType)
        return QVariant::fromValue(readListOfCustomTypes(buffer));
    // Asked before the standard types, so a reader registered under one of their numbers takes its
    // place.
    const auto reader = m_readers.constFind(quint8(type));
    if (reader != m_readers.constEnd())
        return QVariant::fromValue((*reader)(*this, buffer));
    return MessageCodec::readValueOfType(type, buffer);
}

NativeValueList NativeMessageCodec::readListOfCustomTypes(MessageReader &buffer) const
{
    qsizetype left = buffer.readSize();
    if (left == 0)
        return {};
    const quint8 type = buffer.readByte();
    const auto reader = m_readers.constFind(type);
    if (reader == m_readers.constEnd())
        throw MessageError(QStringLiteral("No reader registered for type ID %1").arg(type));
    NativeValueList records;
    // Items have no type byte, so takeType() doesn't count them. Counting them before the loop
    // refuses a huge size before the first record is made.
    buffer.countValues(left);
    for (; left > 0; --left)
        records.append((*reader)(*this, buffer));
    return records;
}

void NativeMessageCodec::writeString(MessageWriter &buffer, QStringView text)
{
    // No type byte goes first, unlike in MessageWriter::writeString(): the order of a record's
    // fields tells the reader that a text comes here.
    const QByteArray utf8 = text.toUtf8();
    buffer.writeSize(utf8.size());
    buffer.writeRaw(utf8.data(), utf8.size());
}

QString NativeMessageCodec::readString(MessageReader &buffer)
{
    return MessageReader::decodeText(buffer.readRaw(buffer.readSize()));
}
