#pragma once

#include "MessageCodec.h"
#include "NativeSerializable.h"

#include <QHash>
#include <QStringView>

#include <functional>

class NativeMessageCodec;

using NativeTypeReader = std::function<NativeValue(const NativeMessageCodec &, MessageReader &)>;
using NativeTypeWriter = std::function<void(const NativeMessageCodec &, MessageWriter &, const NativeSerializable &)>;
using NativeTypeReaders = QHash<quint8, NativeTypeReader>;
using NativeTypeWriters = QHash<quint8, NativeTypeWriter>;

// The standard codec and a registry of typed records. A list of records of one type names the type only once.
class NativeMessageCodec : public MessageCodec
{
public:
    NativeMessageCodec(NativeTypeReaders readers, NativeTypeWriters writers);

    // Makes the window's one codec, before its first NativeChannel.
    static void initialise(NativeTypeReaders readers, NativeTypeWriters writers);
    static const NativeMessageCodec &nativeCodec();

    void writeValue(MessageWriter &buffer, const QVariant &value) const override;
    QVariant readValueOfType(ValueType type, MessageReader &buffer) const override;
    NativeValueList readListOfCustomTypes(MessageReader &buffer) const;

    static void writeString(MessageWriter &buffer, QStringView text);
    static QString readString(MessageReader &buffer);

private:
    const NativeTypeWriter &writerFor(const NativeSerializable &value) const;

    NativeTypeReaders m_readers;
    NativeTypeWriters m_writers;
};
