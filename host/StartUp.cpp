/*
 * Answers each message of the window's start before it emits ready() or started(), so the window
 * needn't wait for their handlers.
 */
#include "StartUp.h"

StartUp::StartUp(BinaryMessenger &window) : m_channel(window, QStringLiteral("com.ostrane.dazozev/startApp"))
{
    m_channel.onOther([this](const MethodCall &call, const MethodChannel::Respond &respond) {
        respond({});
        if (call.is("willStartApp"))
            emit ready();
        else if (call.is("startApp"))
            emit started();
    });
}
