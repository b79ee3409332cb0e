#pragma once

#include "ValueType.h"
#include "Wipe.h"

#include <QByteArray>
#include <QString>
#include <QVariant>

#include <type_traits>

class MessageCodec;

// Writes one message. The buffer may be kept and written again: clear() leaves its memory, but nothing in it, since it may
// have been a password.
class MessageWriter
{
public:
    explicit MessageWriter(const MessageCodec *codec = nullptr) : m_codec(codec) {}

    void clear() { wipe(m_bytes); }
    const QByteArray &bytes() const { return m_bytes; }

    void writeNull() { writeType(ValueType::Null); }
    void writeBool(bool value) { writeType(value ? ValueType::True : ValueType::False); }
    void writeInt(qint64 value);
    void writeDouble(double value);
    void writeString(QStringView value);
    void writeString(QLatin1StringView value);
    void writeBytes(QByteArrayView value);
    // The items follow, each written as a value; a map's as key, value, key, value.
    void writeListSize(qsizetype size);
    void writeMapSize(qsizetype size);
    // Any value the codec knows.
    void writeValue(const QVariant &value);

    // Parts of values, for codecs.
    void writeByte(quint8 value) { m_bytes.append(char(value)); }
    void writeType(ValueType type) { writeByte(quint8(type)); }
    void writeSize(qsizetype size);
    void writeRaw(const void *data, qsizetype size) { m_bytes.append(static_cast<const char *>(data), size); }
    void alignTo(int size);

private:
    const MessageCodec *m_codec;
    QByteArray m_bytes;
};
