/*
 * Keeps the device list, the navigation and the column's choices in step. A chosen organization or
 * group goes first to the scopes model, and what that model then holds is handed to the list.
 * Folders go another way: choosing one only changes the favourites, and their selectedChanged
 * signal brings the list along through followFolder. Signing out takes the page back to all
 * devices and drops the choices.
 */
#include "ShownDevices.h"

#include "FavoritesModel.h"
#include "ScopesModel.h"
#include "SideRow.h"

#include "account/SignInModel.h"
#include "devices/list/DeviceAccessModel.h"
#include "shell/navigation/AppNavigationViewModel.h"

ShownDevices::ShownDevices(DeviceAccessModel &list, ScopesModel &scopes, FavoritesModel &favorites,
                           AppNavigationViewModel &navigation, const SignInModel &account)
    : m_list(list), m_scopes(scopes), m_favorites(favorites), m_navigation(navigation)
{
    connect(&favorites, &FavoritesModel::selectedChanged, this, &ShownDevices::followFolder);
    connect(&account, &SignInModel::signedOut, this, &ShownDevices::forgetChoices);
}

void ShownDevices::openPage(DAExtraPages::Page page)
{
    m_navigation.setCurrentPage(AppPages::DeviceAccess);
    switch (page) {
    case DAExtraPages::AllDevices:
    case DAExtraPages::Favorites:
        m_navigation.setDaExtraPage(page);
        m_list.setShowConcurrentSessions(false);
        m_list.selectScope({});
        // Only the Favorites page narrows to a folder; elsewhere an empty id replaces what a
        // former page left.
        m_list.selectFavorite(page == DAExtraPages::Favorites ? m_favorites.selectedFavoriteId() : QString());
        break;
    case DAExtraPages::Org:
        openOrganizations();
        m_list.selectFavorite({});
        break;
    case DAExtraPages::Groups:
        m_scopes.updateShowGroups(true);
        m_navigation.setDaExtraPage(page);
        m_list.setShowConcurrentSessions(m_scopes.showConcurrentSessions());
        m_list.selectScope(m_scopes.selectedGroupsScopeId(), m_scopes.selectedGroupId());
        m_list.selectFavorite({});
        break;
    }
}

void ShownDevices::openOrganizations()
{
    m_scopes.updateShowGroups(false);
    const QString first = m_scopes.getDefaultOrganizationScopeId();
    // An earlier choice stays. The default steps in only where nothing is chosen, and without a
    // default the scope remains empty.
    if (m_scopes.selectedOrganizationScopeId().isEmpty() && !first.isEmpty())
        m_scopes.selectScope(first);
    m_navigation.setDaExtraPage(DAExtraPages::Org);
    listOrganization();
}

void ShownDevices::listOrganization()
{
    m_list.setShowConcurrentSessions(m_scopes.showConcurrentSessions());
    m_list.selectScope(m_scopes.selectedOrganizationScopeId());
}

void ShownDevices::chooseOrganization(const QString &key)
{
    // The page may have been opened by the account, which knows nothing of modes.
    if (m_scopes.showGroups())
        m_scopes.updateShowGroups(false);
    m_scopes.selectScope(key);
    listOrganization();
}

void ShownDevices::chooseGroup(const QString &key)
{
    if (!m_scopes.showGroups())
        m_scopes.updateShowGroups(true);
    // Choosing the chosen key again goes up one level: with group g of scope s chosen, a repeat
    // leaves s without a group, and a repeat on s itself passes an empty scope, which counts as
    // all devices below.
    const auto [scope, group] = ScopesModel::idsOfGroupKey(key);
    if (key == allDevicesKey)
        m_scopes.clearSelection();
    else if (key != m_scopes.selectedGroupKey())
        m_scopes.selectScope(scope, group);
    else
        m_scopes.selectScope(group.isEmpty() ? QString() : scope);
    const bool isAll = m_scopes.selectedGroupsScopeId().isEmpty();
    m_list.setShowConcurrentSessions(!isAll && m_scopes.showConcurrentSessions());
    m_list.selectScope(m_scopes.selectedGroupsScopeId(), m_scopes.selectedGroupId());
}

void ShownDevices::chooseFolder(const QString &key)
{
    if (key == allDevicesKey || key == m_favorites.selectedFavoriteId())
        m_favorites.clearSelected();
    else
        m_favorites.updateSelected(key);
}

void ShownDevices::forgetChoices()
{
    // The page changes first, so that a selectedChanged from the favourites finds another page in
    // followFolder and leaves the list alone.
    m_navigation.setDaExtraPage(DAExtraPages::AllDevices);
    m_list.setShowConcurrentSessions(false);
    m_scopes.forgetChoices();
    m_favorites.forgetChoices();
}

void ShownDevices::followFolder()
{
    // Another page keeps its own devices.
    if (m_navigation.daExtraPage() == DAExtraPages::Favorites)
        m_list.selectFavorite(m_favorites.selectedFavoriteId());
}
