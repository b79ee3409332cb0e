#include "AddDeviceHint.h"

#include "account/SignInModel.h"
#include "devices/filters/DeviceFilters.h"
#include "devices/list/DeviceAccessModel.h"
#include "devices/side_column/FavoritesModel.h"
#include "shell/navigation/AppNavigationViewModel.h"

AddDeviceHint::AddDeviceHint(const SignInModel &account, const DeviceAccessModel &devices, const DeviceFilters &filters,
                             const FavoritesModel &favorites, const AppNavigationViewModel &navigation)
    : m_account(account), m_devices(devices), m_filters(filters), m_favorites(favorites), m_navigation(navigation)
{
    connect(&account, &SignInModel::changed, this, &AddDeviceHint::changed);
    connect(&devices, &DeviceAccessModel::changed, this, &AddDeviceHint::changed);
    connect(&filters, &DeviceFilters::changed, this, &AddDeviceHint::changed);
    connect(&favorites, &FavoritesModel::selectedChanged, this, &AddDeviceHint::changed);
    connect(&navigation, &AppNavigationViewModel::currentPageChanged, this, &AddDeviceHint::changed);
}

bool AddDeviceHint::isShown() const
{
    // A console's computers are added in the console.
    return !m_closed && m_navigation.currentPage() == AppPages::DeviceAccess && m_account.isSignedIn()
        && !m_account.isKelSignedIn() && m_devices.isListed() && m_devices.deviceCount() == 0 && !m_filters.isFiltered()
        && m_favorites.selectedFavoriteId().isEmpty();
}

void AddDeviceHint::close()
{
    m_closed = true;
    emit changed();
}
