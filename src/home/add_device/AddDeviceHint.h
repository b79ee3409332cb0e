#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class AppNavigationViewModel;
class DeviceAccessModel;
class DeviceFilters;
class FavoritesModel;
class SignInModel;

// Whether people who have no computers in their list are shown how to add one. Once closed it stays away until the next
// start.
class AddDeviceHint : public QObject, public Shared<AddDeviceHint>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool shown READ isShown NOTIFY changed)
public:
    AddDeviceHint(const SignInModel &account, const DeviceAccessModel &devices, const DeviceFilters &filters,
                  const FavoritesModel &favorites, const AppNavigationViewModel &navigation);

    bool isShown() const;
    Q_INVOKABLE void close();

signals:
    void changed();

private:
    const SignInModel &m_account;
    const DeviceAccessModel &m_devices;
    const DeviceFilters &m_filters;
    const FavoritesModel &m_favorites;
    const AppNavigationViewModel &m_navigation;
    bool m_closed = false;
};
