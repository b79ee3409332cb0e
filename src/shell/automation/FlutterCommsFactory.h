#pragma once

#include "platform/link/MethodChannel.h"

#include <memory>

class FlutterCommsDriver;
class QQuickWindow;

// Waits for the host to ask for the automation of this window, and does nothing until then.
class FlutterCommsFactory
{
public:
    // Both outlive it.
    FlutterCommsFactory(BinaryMessenger &messenger, QQuickWindow &window);
    ~FlutterCommsFactory();

private:
    MethodChannel m_enabling;
    std::unique_ptr<FlutterCommsDriver> m_driver;
};
