/*
 * Turns the bytes of one message into values while moving a single position forward. A typed read
 * starts with takeType(), which also checks the nesting and counts the value, and goes on to the
 * size, padding or payload that belongs to the type. Whoever opens a list or map must read its
 * items and then call end(), or the depth stays raised for the rest of the message. Skipping runs
 * over plain values in one loop and hands the others to the normal reads.
 */
#include "MessageReader.h"

#include "MessageCodec.h"
#include "MessageError.h"

#include <QStringDecoder>
#include <QtEndian>

#include <limits>

namespace {

const char *nameOf(ValueType type)
{
    // The type comes straight from a message byte, so it may be a number the enum doesn't name;
    // that falls through to the last return.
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
        // Tests the top bits of eight bytes at once, so byte order doesn't matter; 13 bytes take
        // one such step and five single ones.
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
    // Stateless makes a sequence cut off at the end an error, and ConvertInitialBom keeps a
    // leading byte order mark as a character.
    QStringDecoder decoder(QStringDecoder::Utf8,
                           QStringConverter::Flag::Stateless | QStringConverter::Flag::ConvertInitialBom);
    // The decoding happens in the conversion to QString, so hasError() must come after it; with
    // auto here it would be asked too early.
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
    // At position 13 with size 8, over is 5 and three bytes are passed; at 16 none are.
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
    // The value decides, not the width it was sent in: 5 sent as Int64 is taken, 2147483648 isn't.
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
    // Stays raised until end(). From depth 0, the 64th list inside one another still opens, but a
    // value in it is refused.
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

void MessageReader::skipValues(qsizetype count)
{
    // Each round passes a run of plain values first, then one value that needs its own read.
    while ((count -= skipPlainValues(count)) > 0) {
        --count;
        switch (nextType()) {
        case ValueType::String:
            readUtf8();
            break;
        case ValueType::ByteArray:
            readBytes();
            break;
        case ValueType::Double:
            readDouble();
            break;
        case ValueType::List:
            skipValues(beginList());
            end();
            break;
        case ValueType::Map:
            // A pair is two values, so a map of 3 skips 6; keys aren't checked to be texts here.
            skipValues(2 * beginMap());
            end();
            break;
        default:
            readValue();
        }
    }
}

// Short texts and whole numbers, of which a push has hundreds of thousands, up to anything else or wrong.
qsizetype MessageReader::skipPlainValues(qsizetype most)
{
    // Takes nothing at the limit, so that the normal read meets it and takeType() throws.
    if (m_depth >= mostNested)
        return 0;
    const char *at = m_message.data() + m_position;
    const char *const end = m_message.data() + m_message.size();
    qsizetype count = 0;
    for (; count < most && at < end; ++count) {
        qsizetype size = 1;
        const auto type = ValueType(quint8(*at));
        // A text of 5 bytes takes 7: type, size and payload. A size byte of 254 or 255 announces a
        // longer size, which is left to readUtf8().
        if (type == ValueType::String && end - at > 1 && quint8(at[1]) < 254)
            size += 1 + quint8(at[1]);
        else if (type == ValueType::Int32)
            size += 4;
        else if (type == ValueType::Int64)
            size += 8;
        else if (type != ValueType::Null && type != ValueType::True && type != ValueType::False)
            break;
        if (size > end - at)
            break;
        at += size;
    }
    m_position = at - m_message.data();
    countValues(count);
    return count;
}

QVariant MessageReader::readValue()
{
    const ValueType type = takeType();
    // Raised while the codec works, so that values nested through readValue() run into the limit
    // before they use up the stack.
    ++m_depth;
    const QVariant value = codec().readValueOfType(type, *this);
    --m_depth;
    return value;
}
