#include "ScrollbarVisibilityService.h"

#include "Registry.h"

ScrollbarVisibilityService::ScrollbarVisibilityService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/scrollbar"))
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        const QVariant always = call.argument();
        if (call.is("updateAlwaysShowScrollbars") && always.typeId() == QMetaType::Bool)
            setAlwaysShowScrollbars(always.toBool());
        return QVariant();
    });
}

ScrollbarVisibilityService *ScrollbarVisibilityService::create(QQmlEngine *, QJSEngine *)
{
    return sharedService<ScrollbarVisibilityService>();
}

void ScrollbarVisibilityService::setAlwaysShowScrollbars(bool always)
{
    if (always == m_alwaysShowScrollbars)
        return;
    m_alwaysShowScrollbars = always;
    emit alwaysShowScrollbarsChanged();
}
