#include "MyDeviceAccess.h"

#include "shell/navigation/DazozevAppNavigationService.h"

QString MyDeviceAccess::platform() const
{
    return QStringLiteral("linux");
}

void MyDeviceAccess::changePassword()
{
    if (std::exchange(m_isOpeningPassword, true))
        return;
    emit isOpeningPasswordChanged();
    emit passwordAsked();
}

void MyDeviceAccess::showPassword(bool isReady)
{
    m_isOpeningPassword = false;
    emit isOpeningPasswordChanged();
    if (isReady)
        open(AppRoutes::DevicePassword);
}

void MyDeviceAccess::open(AppRoutes::Route page)
{
    m_routes.navigateTo(page, this, [this] { m_settings.resetInboundSettings(); });
}
