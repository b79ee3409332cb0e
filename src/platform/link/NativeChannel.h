#pragma once

#include "MethodChannel.h"

#include "platform/messages/NativeMessageCodec.h"

// A method channel whose messages can hold the window's typed records.
class NativeChannel : public MethodChannel
{
public:
    NativeChannel(BinaryMessenger &messenger, QString name)
        : MethodChannel(messenger, std::move(name), NativeMessageCodec::nativeCodec())
    {
    }
};
