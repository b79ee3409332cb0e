#pragma once

#include "ValueType.h"

#include <QVariant>

class MessageReader;
class MessageWriter;

// Which values a message can hold and how each is written. This one knows the standard values; a codec derived from
// it adds types of its own.
class MessageCodec
{
public:
    virtual ~MessageCodec() = default;

    static const MessageCodec &standard();

    virtual void writeValue(MessageWriter &buffer, const QVariant &value) const;
    // The type byte has been read already.
    virtual QVariant readValueOfType(ValueType type, MessageReader &buffer) const;

protected:
    MessageCodec() = default;
    Q_DISABLE_COPY_MOVE(MessageCodec)
};
