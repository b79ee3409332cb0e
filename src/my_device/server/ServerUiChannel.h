#pragma once

#include "platform/link/NativeChannel.h"

// The host tells of this computer's server on one channel. The models that follow it share that channel, and each takes
// its own calls there.
class ServerUiChannel : public NativeChannel
{
public:
    explicit ServerUiChannel(BinaryMessenger &host)
        : NativeChannel(host, QStringLiteral("com.ostrane.dazozev/serverUi"))
    {
    }
};
