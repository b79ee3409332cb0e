#pragma once

#include "platform/window/Shared.h"
#include "shell/navigation/AppPages.h"
#include "shell/navigation/DAExtraPages.h"

#include <QQmlEngine>

class AppNavigationViewModel;
class ShownDevices;
class SideBarViewModel;

// What pressing an entry of the side bar does.
class AppPagesNavigation : public QObject, public Shared<AppPagesNavigation>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    AppPagesNavigation(AppNavigationViewModel &navigation, SideBarViewModel &sideBar, ShownDevices &devices);

    Q_INVOKABLE void onPageTap(AppPages::Page page, bool sendAnalytics = true);
    // One of the pages within the devices page, with the devices that were last chosen there.
    Q_INVOKABLE void onDaExtraPageTap(DAExtraPages::Page page);
    void onSettingsTap();

    // The heads of the sections open their first page as well as the section; pressed again there, they close it.
    Q_INVOKABLE void onDevicesSectionTap();
    Q_INVOKABLE void onSettingsSectionTap();

private:
    AppNavigationViewModel &m_navigation;
    SideBarViewModel &m_sideBar;
    ShownDevices &m_devices;
};
