#include "FlutterCommsFactory.h"

#include "FlutterCommsDriver.h"

FlutterCommsFactory::FlutterCommsFactory(BinaryMessenger &messenger, QQuickWindow &window)
    : m_enabling(messenger, QStringLiteral("com.ostrane.viewer/muiCommsTestChannel"))
{
    m_enabling.on("isTestEnabled", [this, &messenger, &window](bool enabled) {
        // Once there, the driver stays.
        if (enabled && !m_driver)
            m_driver = std::make_unique<FlutterCommsDriver>(messenger, window);
    });
}

FlutterCommsFactory::~FlutterCommsFactory() = default;
