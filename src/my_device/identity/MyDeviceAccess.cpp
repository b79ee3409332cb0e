#include "MyDeviceAccess.h"

#include "shell/navigation/DazozevAppNavigationService.h"

QString MyDeviceAccess::platform() const
{
#if defined(Q_OS_WIN)
    return QStringLiteral("windows");
#elif defined(Q_OS_MACOS)
    return QStringLiteral("macOS");
#else
    return QStringLiteral("linux");
#endif
}

void MyDeviceAccess::open(AppRoutes::Route page)
{
    m_routes.navigateTo(page, this, [this] { m_settings.resetInboundSettings(); });
}
