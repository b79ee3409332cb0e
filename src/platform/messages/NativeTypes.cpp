/*
 * Defines how three record types are laid out in a message, as one table of readers and one of
 * writers, both keyed by type ID. Fields follow one another without names or type bytes, so a
 * record's reader and writer must agree in order and width; a field added to one needs the same
 * place in the other.
 */
#include "NativeTypes.h"

#include "MessageReader.h"
#include "MessageWriter.h"

#include <QtEndian>

namespace {

qint32 readBigEndian(MessageReader &buffer)
{
    // Big-endian, unlike the sizes and plain numbers of a message: -2 is ff ff ff fe.
    return qFromBigEndian<qint32>(buffer.readRaw(4).data());
}

void writeBigEndian(MessageWriter &buffer, qint32 value)
{
    const qint32 big = qToBigEndian(value);
    buffer.writeRaw(&big, sizeof big);
}

QStringList readStrings(MessageReader &buffer)
{
    QStringList texts;
    qsizetype left = buffer.readSize();
    // These texts have no type byte, so they are counted here against the limit for the whole
    // message.
    buffer.countValues(left);
    for (; left > 0; --left)
        texts.append(NativeMessageCodec::readString(buffer));
    return texts;
}

} // namespace

NativeTypeReaders nativeTypeReaders()
{
    const auto text = &NativeMessageCodec::readString;
    return {
        {Point::id,
         [](const NativeMessageCodec &, MessageReader &buffer) -> NativeValue {
             // Read in a statement of its own: as two arguments of one call, x and y could be read
             // in either order.
             const qint32 x = readBigEndian(buffer);
             return std::make_shared<Point>(x, readBigEndian(buffer));
         }},
        {SettingsParameter::id,
         [text](const NativeMessageCodec &, MessageReader &buffer) -> NativeValue {
             // Braces keep the order of reading; a call's arguments have none.
             return std::shared_ptr<SettingsParameter>(
                 new SettingsParameter{text(buffer), text(buffer), text(buffer), text(buffer), buffer.readByte() == 1,
                                       buffer.readByte() == 1, text(buffer), readStrings(buffer)});
         }},
        {ProxyParameters::id,
         [text](const NativeMessageCodec &, MessageReader &buffer) -> NativeValue {
             // Three texts in a row: a swap would still compile and put one in another's place.
             return std::shared_ptr<ProxyParameters>(new ProxyParameters{text(buffer), text(buffer), text(buffer)});
         }},
    };
}

NativeTypeWriters nativeTypeWriters()
{
    const auto text = &NativeMessageCodec::writeString;
    return {
        {Point::id,
         [](const NativeMessageCodec &, MessageWriter &buffer, const NativeSerializable &value) {
             // The cast holds because the codec picks the writer by the value's type ID, so one ID
             // must stand for one class.
             const auto &point = static_cast<const Point &>(value);
             writeBigEndian(buffer, point.x);
             writeBigEndian(buffer, point.y);
         }},
        {SettingsParameter::id,
         [text](const NativeMessageCodec &, MessageWriter &buffer, const NativeSerializable &value) {
             const auto &parameter = static_cast<const SettingsParameter &>(value);
             text(buffer, parameter.name);
             text(buffer, parameter.value);
             text(buffer, parameter.type);
             text(buffer, parameter.defaultValue);
             // A bool goes out as 1 or 0; the reader takes 1 as true and other numbers as false.
             buffer.writeByte(parameter.isModified);
             buffer.writeByte(parameter.isPolicyLocked);
             text(buffer, parameter.description);
             // readStrings() takes its number of rounds from this size, so it must come before the
             // texts.
             buffer.writeSize(parameter.allowedValues.size());
             for (const QString &allowed : parameter.allowedValues)
                 text(buffer, allowed);
         }},
        {ProxyParameters::id,
         [text](const NativeMessageCodec &, MessageWriter &buffer, const NativeSerializable &value) {
             const auto &proxy = static_cast<const ProxyParameters &>(value);
             text(buffer, proxy.server);
             text(buffer, proxy.userName);
             text(buffer, proxy.password);
         }},
    };
}
