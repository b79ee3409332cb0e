#pragma once

#include "platform/ValueType.h"

#include <QByteArrayView>
#include <QString>
#include <QVariant>

#include <cstring>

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

    void skip();
    // Moves past these bytes if they come next: a value that is known already needn't be read again.
    bool skipIfNext(QByteArrayView known)
    {
        if (m_message.size() - m_position < known.size()
            || std::memcmp(m_message.data() + m_position, known.data(), known.size()) != 0)
            return false;
        m_position += known.size();
        return true;
    }
    // Any value the codec knows, as a QVariant: null is an invalid one, integers are int or qlonglong.
    QVariant readValue();

    // Parts of values, for codecs.
    quint8 readByte();
    qsizetype readSize();
    QByteArrayView readRaw(qsizetype size);
    void alignTo(int size);
    const MessageCodec &codec() const;
    // Strict: malformed UTF-8 is an error.
    static QString decodeText(QByteArrayView utf8);

private:
    ValueType takeType();
    [[noreturn]] void failExpected(const char *expected, ValueType found) const;

    QByteArrayView m_message;
    qsizetype m_position = 0;
    const MessageCodec *m_codec;
    int m_depth = 0;
    int m_values = 0;
};
