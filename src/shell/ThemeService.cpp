#include "ThemeService.h"

ThemeService::ThemeService(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.dazozev/theme"))
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        const QVariant mode = call.argument();
        if (call.is("updateTheme") && mode.typeId() == QMetaType::Int && mode.toInt() >= 0 && mode.toInt() <= 2)
            emit themeModeReceived(ThemeMode(mode.toInt()));
        return QVariant();
    });
}
