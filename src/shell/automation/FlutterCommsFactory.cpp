#include "FlutterCommsFactory.h"

#include "FlutterCommsDriver.h"

FlutterCommsFactory::FlutterCommsFactory(BinaryMessenger &messenger, QQuickWindow &window)
    : m_enabling(messenger, QStringLiteral("com.ostrane.viewer/muiCommsTestChannel"))
{
    m_enabling.setMethodCallHandler([this, &messenger, &window](const MethodCall &call) {
        // Once there, the driver stays.
        if (call.is("isTestEnabled") && call.reader().readBool() && !m_driver)
            m_driver = std::make_unique<FlutterCommsDriver>(messenger, window);
        return QVariant();
    });
}

FlutterCommsFactory::~FlutterCommsFactory() = default;
