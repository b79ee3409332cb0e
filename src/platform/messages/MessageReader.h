#pragma once

#include "ValueType.h"

#include <QByteArrayView>
#include <QString>
#include <QVariant>
#include <QtEndian>

class MessageCodec;

// Reads a message in place, value by value, and takes each only as the type that was sent: an integer is no double, a
// bool no integer. Anything unexpected throws a MessageError that says what was expected.
class MessageReader
{
public:
    // `start` is the first byte of the value to read; padding counts from the start of the message.
    explicit MessageReader(QByteArrayView message, const MessageCodec *codec = nullptr, qsizetype start = 0)
        : m_message(message), m_position(start), m_codec(codec)
    {
    }

    bool atEnd() const { return m_position >= m_message.size(); }
    qsizetype position() const { return m_position; }
    // For messages that must hold nothing further.
    void expectEnd() const;

    ValueType nextType() const;
    bool nextIsNull() const { return nextType() == ValueType::Null; }

    void readNull();
    bool readBool();
    qint64 readInt();
    qint32 readInt32();
    double readDouble();
    QString readString();
    // The text's bytes, valid as long as the message: for comparing keys and names without making a string.
    QByteArrayView readUtf8();
    QByteArrayView readBytes();

    // `each` is called for every item and reads it; what it leaves unread is skipped.
    template <typename Each> void readList(Each each)
    {
        const qsizetype size = beginList();
        for (qsizetype i = 0; i < size; ++i) {
            const qsizetype before = m_position;
            each(*this);
            if (m_position == before)
                skip();
        }
        end();
    }

    // `each` gets the key of every pair and reads its value; what it leaves unread is skipped.
    template <typename Each> void readMap(Each each)
    {
        const qsizetype size = beginMap();
        for (qsizetype i = 0; i < size; ++i) {
            const QByteArrayView key = readUtf8();
            const qsizetype before = m_position;
            each(key, *this);
            if (m_position == before)
                skip();
        }
        end();
    }

    // Lists of fixed length, read item by item: beginList(), the items, end().
    qsizetype beginList();
    qsizetype beginMap();
    void end() { --m_depth; }

    void skip() { skipValues(1); }
    // The bytes from a former position() to this one.
    QByteArrayView since(qsizetype position) const { return m_message.sliced(position, m_position - position); }
    QByteArrayView rest() const { return m_message.sliced(m_position); }
    // Any value the codec knows, as a QVariant: null is an invalid one, integers are int or qlonglong.
    QVariant readValue();

    // Parts of values, for codecs.
    // For values without a type byte of their own, before they are read: they count too.
    void countValues(qsizetype count);
    quint8 readByte();
    qsizetype readSize();
    QByteArrayView readRaw(qsizetype size);
    void alignTo(int size);
    const MessageCodec &codec() const;
    // Strict: malformed UTF-8 is an error.
    static QString decodeText(QByteArrayView utf8);

private:
    static constexpr int mostNested = 64;
    static constexpr int mostValues = 4'000'000;

    void skipValues(qsizetype count);
    qsizetype skipPlainValues(qsizetype most);
    ValueType takeType();
    [[noreturn]] static void fail(const char *reason);
    [[noreturn]] void failExpected(const char *expected, ValueType found) const;

    QByteArrayView m_message;
    qsizetype m_position = 0;
    const MessageCodec *m_codec;
    int m_depth = 0;
    qsizetype m_values = 0;
};

// A push holds hundreds of thousands of values, so what is done for each stands where it can be inlined.

inline ValueType MessageReader::nextType() const
{
    if (atEnd())
        fail("it ends early");
    return ValueType(quint8(m_message[m_position]));
}

inline void MessageReader::countValues(qsizetype count)
{
    m_values += count;
    if (m_values > mostValues)
        fail("too many values");
}

inline ValueType MessageReader::takeType()
{
    const ValueType type = nextType();
    if (m_depth >= mostNested)
        fail("too many values inside one another");
    countValues(1);
    ++m_position;
    return type;
}

inline quint8 MessageReader::readByte()
{
    if (atEnd())
        fail("it ends early");
    return quint8(m_message[m_position++]);
}

inline QByteArrayView MessageReader::readRaw(qsizetype size)
{
    if (size < 0 || size > m_message.size() - m_position)
        fail("it ends early");
    const QByteArrayView bytes = m_message.sliced(m_position, size);
    m_position += size;
    return bytes;
}

inline qsizetype MessageReader::readSize()
{
    const quint8 first = readByte();
    if (first < 254)
        return first;
    if (first == 254)
        return qFromLittleEndian<quint16>(readRaw(2).data());
    return qFromLittleEndian<quint32>(readRaw(4).data());
}

inline qint64 MessageReader::readInt()
{
    const ValueType type = takeType();
    if (type == ValueType::Int32)
        return qFromLittleEndian<qint32>(readRaw(4).data());
    if (type == ValueType::Int64)
        return qFromLittleEndian<qint64>(readRaw(8).data());
    failExpected("an integer", type);
}

inline QByteArrayView MessageReader::readUtf8()
{
    const ValueType type = takeType();
    if (type != ValueType::String)
        failExpected("a text", type);
    return readRaw(readSize());
}
