#include "DeviceAccessPageModel.h"

#include "account/SignInModel.h"
#include "devices/filters/DeviceFilters.h"
#include "devices/list/DeviceAccessModel.h"
#include "devices/side_column/FavoritesModel.h"
#include "devices/side_column/ScopesModel.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/navigation/AppNavigationViewModel.h"

DeviceAccessPageModel::DeviceAccessPageModel(DeviceAccessModel &devices, DeviceFilters &filters, SignInModel &account,
                                             ScopesModel &scopes, FavoritesModel &favorites,
                                             AppNavigationViewModel &navigation)
    : m_devices(devices), m_filters(filters), m_account(account), m_scopes(scopes), m_favorites(favorites),
      m_navigation(navigation)
{
    const auto changed = &DeviceAccessPageModel::changed;
    connect(&devices, &DeviceAccessModel::changed, this, changed);
    connect(&filters, &DeviceFilters::changed, this, changed);
    connect(&account, &SignInModel::changed, this, changed);
    connect(&scopes, &ScopesModel::changed, this, changed);
    connect(&favorites, &FavoritesModel::selectedChanged, this, changed);
    connect(&navigation, &AppNavigationViewModel::daExtraPageChanged, this, changed);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, changed);
}

bool DeviceAccessPageModel::showOrgPageName() const
{
    return m_navigation.daExtraPage() == DAExtraPages::Org && !m_scopes.selectedScopeName().isEmpty();
}

QString DeviceAccessPageModel::title() const
{
    return showOrgPageName() ? m_scopes.selectedScopeName() : AppLocalizations::current().da_device_list_title();
}

bool DeviceAccessPageModel::showSessionRefresh() const
{
    return m_account.isKelSignedIn() && m_account.showManualSessionRefresh();
}

DeviceAccessPageModel::Placeholder DeviceAccessPageModel::placeholder() const
{
    // A closed team hides its own devices. Those of all teams it doesn't, but it may be why there are none.
    const bool isEmpty = m_devices.deviceCount() == 0;
    const bool isAboutTeam =
        showOrgPageName() || isGroupsScopeSelected() || (isEmpty && !isFolderSelected() && !m_filters.isFiltered());
    const Scope *scope = isAboutTeam ? m_scopes.getSelectedScopeModel() : nullptr;
    if (scope && scope->restrictions.contains(QLatin1StringView("2FARequired")))
        return TwoStepVerification;
    if (scope && !scope->restrictions.isEmpty())
        return AccessDenied;
    // Before the host's first list nobody knows whether there are any.
    return isEmpty && (m_devices.isListed() || m_devices.isRefused()) ? Empty : NoPlaceholder;
}

// Each page keeps its selection while another one is shown.
bool DeviceAccessPageModel::isFolderSelected() const
{
    return m_navigation.daExtraPage() == DAExtraPages::Favorites && !m_favorites.selectedFavoriteId().isEmpty();
}

bool DeviceAccessPageModel::isGroupsScopeSelected() const
{
    return m_navigation.daExtraPage() == DAExtraPages::Groups && !m_scopes.selectedGroupsScopeId().isEmpty();
}

QString DeviceAccessPageModel::emptySubtitle() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    if (m_devices.isRefused())
        return texts.da_list_refused();
    if (m_filters.isFiltered())
        return texts.da_empty_filtered_list_subtitle();
    if (isFolderSelected())
        return texts.da_empty_favorites_folder_subtitle();
    if (showOrgPageName() && m_scopes.isSelectedOrganizationLimited())
        return texts.da_limited_access_error();
    if (showOrgPageName() || isGroupsScopeSelected())
        return texts.da_empty_scopes_folder();
    return texts.da_empty_list_subtitle();
}

QString DeviceAccessPageModel::emptyInstruction() const
{
    if (m_devices.isRefused() || m_filters.isFiltered() || showOrgPageName() || isGroupsScopeSelected())
        return {};
    if (isFolderSelected())
        return AppLocalizations::current().da_empty_favorites_folder_instruction();
    return m_account.isKelSignedIn() ? QString() : AppLocalizations::current().da_empty_list_instruction();
}

bool DeviceAccessPageModel::offerAddDevice() const
{
    return !emptyInstruction().isEmpty() && !isFolderSelected();
}
