#pragma once

#include "platform/link/NativeChannel.h"

// A channel between a window and the one feature that answers it. A call that the feature has no function for is
// answered with an error that says so.
class HostChannel : public NativeChannel
{
public:
    HostChannel(BinaryMessenger &window, const QString &name) : NativeChannel(window, name)
    {
        onOther([name](const MethodCall &call) -> QVariant {
            throw MessageError(QStringLiteral("The host doesn't know \"%1\" on %2").arg(call.method(), name));
        });
    }
};
