#pragma once

#include "shell/navigation/AppPages.h"
#include "shell/navigation/DAExtraPages.h"

class AppNavigationViewModel;
class ShownDevices;
class SideBarViewModel;

// What pressing an entry of the side bar does.
class AppPagesNavigation
{
public:
    AppPagesNavigation(AppNavigationViewModel &navigation, SideBarViewModel &sideBar, ShownDevices &devices);

    void onPageTap(AppPages::Page page, bool sendAnalytics = true);
    // One of the pages within the devices page, with the devices that were last chosen there.
    void onDaExtraPageTap(DAExtraPages::Page page);
    void onSettingsTap();

    // The heads of the sections open their first page as well as the section; pressed again there, they close it.
    void onDevicesSectionTap();
    void onSettingsSectionTap();

private:
    AppNavigationViewModel &m_navigation;
    SideBarViewModel &m_sideBar;
    ShownDevices &m_devices;
};
