#include "ScrollbarVisibilityService.h"

ScrollbarVisibilityService::ScrollbarVisibilityService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/scrollbar"))
{
    m_channel.on("updateAlwaysShowScrollbars", [this](bool always) { setAlwaysShowScrollbars(always); });
}

void ScrollbarVisibilityService::setAlwaysShowScrollbars(bool always)
{
    if (always == m_alwaysShowScrollbars)
        return;
    m_alwaysShowScrollbars = always;
    emit alwaysShowScrollbarsChanged();
}
