#include "AppPagesNavigation.h"

#include "SideBarViewModel.h"

#include "devices/side_column/ShownDevices.h"
#include "shell/navigation/AppNavigationViewModel.h"

AppPagesNavigation::AppPagesNavigation(AppNavigationViewModel &navigation, SideBarViewModel &sideBar,
                                       ShownDevices &devices)
    : m_navigation(navigation), m_sideBar(sideBar), m_devices(devices)
{
}

void AppPagesNavigation::onPageTap(AppPages::Page page, bool sendAnalytics)
{
    if (page != AppPages::DeviceAccess) {
        m_navigation.setCurrentPage(page, false, sendAnalytics);
        return;
    }
    m_navigation.setCurrentPage(page);
    // Reports the page within the devices too, which stays.
    m_navigation.setDaExtraPage(m_navigation.daExtraPage());
}

void AppPagesNavigation::onDaExtraPageTap(DAExtraPages::Page page)
{
    m_devices.openPage(page);
}

void AppPagesNavigation::onSettingsTap()
{
    m_navigation.setCurrentPage(AppPages::AppSettings, true);
}

void AppPagesNavigation::onDevicesSectionTap()
{
    const bool wasOpen = m_navigation.currentPage() == AppPages::DeviceAccess;
    onPageTap(AppPages::DeviceAccess);
    if (m_sideBar.collapsed())
        return;
    if (wasOpen)
        m_sideBar.toggle(ExpandableSidebarPage::Devices);
    else
        m_sideBar.expand(ExpandableSidebarPage::Devices);
}

void AppPagesNavigation::onSettingsSectionTap()
{
    const bool wasOpen = m_navigation.isSettingsPages();
    onSettingsTap();
    if (wasOpen)
        m_sideBar.toggle(ExpandableSidebarPage::Settings);
    else
        m_sideBar.expand(ExpandableSidebarPage::Settings);
}
