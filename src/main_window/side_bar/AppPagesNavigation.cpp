#include "AppPagesNavigation.h"

#include "SideBarViewModel.h"

#include "devices/list/DeviceAccessModel.h"
#include "devices/side_column/FavoritesModel.h"
#include "devices/side_column/ScopesModel.h"
#include "shell/navigation/AppNavigationViewModel.h"

AppPagesNavigation::AppPagesNavigation(AppNavigationViewModel &navigation, SideBarViewModel &sideBar,
                                       DeviceAccessModel &devices, ScopesModel &scopes, FavoritesModel &favorites)
    : m_navigation(navigation), m_sideBar(sideBar), m_devices(devices), m_scopes(scopes), m_favorites(favorites)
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
    m_navigation.setCurrentPage(AppPages::DeviceAccess);
    switch (page) {
    case DAExtraPages::AllDevices:
    case DAExtraPages::Favorites:
        m_navigation.setDaExtraPage(page);
        m_devices.setShowConcurrentSessions(false);
        m_devices.selectScope({});
        m_devices.selectFavorite(page == DAExtraPages::Favorites ? m_favorites.selectedFavoriteId() : QString());
        break;
    case DAExtraPages::Org:
        showOrganization();
        break;
    case DAExtraPages::Groups:
        showGroups();
        break;
    }
}

void AppPagesNavigation::showOrganization()
{
    m_scopes.updateShowGroups(false);
    const QString first = m_scopes.getDefaultOrganizationScopeId();
    if (m_scopes.selectedOrganizationScopeId().isEmpty() && !first.isEmpty())
        m_scopes.selectScope(first);
    m_navigation.setDaExtraPage(DAExtraPages::Org);
    m_devices.setShowConcurrentSessions(m_scopes.showConcurrentSessions());
    m_devices.selectScope(m_scopes.selectedOrganizationScopeId());
    m_devices.selectFavorite({});
}

void AppPagesNavigation::showGroups()
{
    m_scopes.updateShowGroups(true);
    m_navigation.setDaExtraPage(DAExtraPages::Groups);
    m_devices.setShowConcurrentSessions(m_scopes.showConcurrentSessions());
    m_devices.selectScope(m_scopes.selectedGroupsScopeId(), m_scopes.selectedGroupId());
    m_devices.selectFavorite({});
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
