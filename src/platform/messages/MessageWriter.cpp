/*
 * Appends values to one growing buffer in the form that MessageReader takes apart: a type byte,
 * then a size or padding where the type has one, then the payload, with numbers in little-endian
 * order. Lists and maps write only their size here; the caller must follow with that many items or
 * pairs.
 */
#include "MessageWriter.h"

#include "MessageCodec.h"
#include "MessageError.h"

#include <QtEndian>

#include <limits>

void MessageWriter::writeSize(qsizetype size)
{
    if (size < 254) {
        writeByte(quint8(size));
    } else if (size <= 0xffff) {
        // A size of 300 becomes the bytes 254, 0x2c, 0x01.
        writeByte(254);
        const quint16 little = qToLittleEndian(quint16(size));
        writeRaw(&little, sizeof little);
    } else if (size <= std::numeric_limits<quint32>::max()) {
        writeByte(255);
        const quint32 little = qToLittleEndian(quint32(size));
        writeRaw(&little, sizeof little);
    } else {
        throw MessageError(QStringLiteral("A value is too large for a message"));
    }
}

void MessageWriter::alignTo(int size)
{
    // The outer remainder gives 0 instead of a whole step when nothing is missing: with size 8, 13
    // bytes get 3 more and 16 get none.
    m_bytes.append((size - m_bytes.size() % size) % size, '\0');
}

void MessageWriter::writeInt(qint64 value)
{
    if (value >= std::numeric_limits<qint32>::min() && value <= std::numeric_limits<qint32>::max()) {
        writeType(ValueType::Int32);
        const qint32 little = qToLittleEndian(qint32(value));
        writeRaw(&little, sizeof little);
    } else {
        writeType(ValueType::Int64);
        const qint64 little = qToLittleEndian(value);
        writeRaw(&little, sizeof little);
    }
}

void MessageWriter::writeDouble(double value)
{
    writeType(ValueType::Double);
    // The padding goes after the type byte: an empty buffer gets the type at 0, seven zeros, and
    // the number from byte 8.
    alignTo(8);
    const double little = qToLittleEndian(value);
    writeRaw(&little, sizeof little);
}

void MessageWriter::writeString(QStringView value)
{
    // The size counts UTF-8 bytes, not UTF-16 units, so the conversion comes first.
    QByteArray utf8 = value.toUtf8();
    writeType(ValueType::String);
    writeSize(utf8.size());
    m_bytes.append(utf8);
    wipe(utf8);
}

void MessageWriter::writeString(QLatin1StringView value)
{
    // ASCII is the same in Latin-1 and UTF-8. The test ends before anything is written, so the
    // other overload starts on an untouched buffer.
    for (const char c : value) {
        if (uchar(c) >= 0x80)
            return writeString(QStringView(QString(value)));
    }
    writeType(ValueType::String);
    writeSize(value.size());
    writeRaw(value.data(), value.size());
}

void MessageWriter::writeBytes(QByteArrayView value)
{
    writeType(ValueType::ByteArray);
    writeSize(value.size());
    writeRaw(value.data(), value.size());
}

void MessageWriter::writeListSize(qsizetype size)
{
    writeType(ValueType::List);
    writeSize(size);
}

void MessageWriter::writeMapSize(qsizetype size)
{
    writeType(ValueType::Map);
    writeSize(size);
}

void MessageWriter::writeValue(const QVariant &value)
{
    (m_codec ? *m_codec : MessageCodec::standard()).writeValue(*this, value);
}
