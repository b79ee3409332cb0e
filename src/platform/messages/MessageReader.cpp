#include "MessageReader.h"

#include "MessageCodec.h"
#include "MessageError.h"

#include <QStringDecoder>
#include <QtEndian>

#include <limits>

namespace {

const char *nameOf(ValueType type)
{
    switch (type) {
    case ValueType::Null:
        return "null";
    case ValueType::True:
    case ValueType::False:
        return "a boolean";
    case ValueType::Int32:
    case ValueType::Int64:
        return "an integer";
    case ValueType::LargeInt:
        return "an integer as digits";
    case ValueType::Double:
        return "a floating-point number";
    case ValueType::String:
        return "a text";
    case ValueType::ByteArray:
    case ValueType::Int32Array:
    case ValueType::Int64Array:
    case ValueType::DoubleArray:
    case ValueType::FloatArray:
        return "an array";
    case ValueType::List:
        return "a list";
    case ValueType::Map:
        return "a map";
    }
    return "a value of another type";
}

// Device pushes hold thousands of short ASCII texts; those need no decoder.
bool isAscii(QByteArrayView bytes)
{
    const char *at = bytes.data();
    const char *const end = at + bytes.size();
    for (; end - at >= 8; at += 8) {
        if (qFromUnaligned<quint64>(at) & Q_UINT64_C(0x8080808080808080))
            return false;
    }
    for (; at != end; ++at) {
        if (uchar(*at) & 0x80)
            return false;
    }
    return true;
}

} // namespace

QString MessageReader::decodeText(QByteArrayView bytes)
{
    if (isAscii(bytes))
        return QString::fromLatin1(bytes);
    QStringDecoder decoder(QStringDecoder::Utf8,
                           QStringConverter::Flag::Stateless | QStringConverter::Flag::ConvertInitialBom);
    const QString text = decoder(bytes);
    if (decoder.hasError())
        throw MessageError(QStringLiteral("Message corrupted: a text isn't UTF-8"));
    return text;
}

void MessageReader::expectEnd() const
{
    if (!atEnd())
        throw MessageError(QStringLiteral("Message corrupted: there is more after its end"));
}

void MessageReader::fail(const char *reason)
{
    throw MessageError(QStringLiteral("Message corrupted: %1").arg(QLatin1String(reason)));
}

void MessageReader::failExpected(const char *expected, ValueType found) const
{
    throw MessageError(
        QStringLiteral("Expected %1, found %2").arg(QLatin1String(expected), QLatin1String(nameOf(found))));
}

const MessageCodec &MessageReader::codec() const
{
    return m_codec ? *m_codec : MessageCodec::standard();
}

void MessageReader::alignTo(int size)
{
    const qsizetype over = m_position % size;
    if (over)
        readRaw(size - over);
}

void MessageReader::readNull()
{
    const ValueType type = takeType();
    if (type != ValueType::Null)
        failExpected("null", type);
}

bool MessageReader::readBool()
{
    const ValueType type = takeType();
    if (type != ValueType::True && type != ValueType::False)
        failExpected("a boolean", type);
    return type == ValueType::True;
}

qint32 MessageReader::readInt32()
{
    const qint64 value = readInt();
    if (value < std::numeric_limits<qint32>::min() || value > std::numeric_limits<qint32>::max())
        throw MessageError(QStringLiteral("Expected an integer of 32 bits, found a larger one"));
    return qint32(value);
}

double MessageReader::readDouble()
{
    const ValueType type = takeType();
    if (type != ValueType::Double)
        failExpected("a floating-point number", type);
    alignTo(8);
    return qFromLittleEndian<double>(readRaw(8).data());
}

QString MessageReader::readString()
{
    return decodeText(readUtf8());
}

QByteArrayView MessageReader::readBytes()
{
    const ValueType type = takeType();
    if (type != ValueType::ByteArray)
        failExpected("an array of bytes", type);
    return readRaw(readSize());
}

qsizetype MessageReader::beginList()
{
    const ValueType type = takeType();
    if (type != ValueType::List)
        failExpected("a list", type);
    ++m_depth;
    return readSize();
}

qsizetype MessageReader::beginMap()
{
    const ValueType type = takeType();
    if (type != ValueType::Map)
        failExpected("a map", type);
    ++m_depth;
    return readSize();
}

void MessageReader::skip()
{
    switch (nextType()) {
    case ValueType::Null:
    case ValueType::True:
    case ValueType::False:
        takeType();
        return;
    case ValueType::Int32:
    case ValueType::Int64:
        readInt();
        return;
    case ValueType::Double:
        readDouble();
        return;
    case ValueType::String:
        readUtf8();
        return;
    case ValueType::ByteArray:
        readBytes();
        return;
    case ValueType::List:
        for (qsizetype left = beginList(); left > 0; --left)
            skip();
        end();
        return;
    case ValueType::Map:
        for (qsizetype left = beginMap(); left > 0; --left) {
            skip();
            skip();
        }
        end();
        return;
    default:
        readValue();
    }
}

QVariant MessageReader::readValue()
{
    const ValueType type = takeType();
    ++m_depth;
    const QVariant value = codec().readValueOfType(type, *this);
    --m_depth;
    return value;
}
