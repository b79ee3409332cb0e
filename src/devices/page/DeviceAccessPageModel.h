#pragma once

#include "platform/window/Shared.h"

#include <QObject>
#include <QQmlEngine>

class AppNavigationViewModel;
class DeviceAccessModel;
class DeviceFilters;
class FavoritesModel;
class ScopesModel;
class SignInModel;

// What the devices page says around its list, and in its place when there is nothing to list.
class DeviceAccessPageModel : public QObject, public Shared<DeviceAccessPageModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(bool showOrgPageName READ showOrgPageName NOTIFY changed)
    Q_PROPERTY(bool showSessionRefresh READ showSessionRefresh NOTIFY changed)
    Q_PROPERTY(Placeholder placeholder READ placeholder NOTIFY changed)
    Q_PROPERTY(QString emptySubtitle READ emptySubtitle NOTIFY changed)
    Q_PROPERTY(QString emptyInstruction READ emptyInstruction NOTIFY changed)
    Q_PROPERTY(bool offerAddDevice READ offerAddDevice NOTIFY changed)
    Q_PROPERTY(bool isFolderSelected READ isFolderSelected NOTIFY changed)
public:
    enum Placeholder { NoPlaceholder, TwoStepVerification, AccessDenied, Empty };
    Q_ENUM(Placeholder)

    DeviceAccessPageModel(DeviceAccessModel &devices, DeviceFilters &filters, SignInModel &account, ScopesModel &scopes,
                          FavoritesModel &favorites, AppNavigationViewModel &navigation);

    QString title() const;
    // The page is about one organisation, and says so.
    bool showOrgPageName() const;
    // A console's session that was lost takes the place of the busy indicator.
    bool showSessionRefresh() const;
    // What stands in place of the devices.
    Placeholder placeholder() const;

    // For an empty list: why it is empty and, unless that is empty too, what can be done.
    QString emptySubtitle() const;
    QString emptyInstruction() const;
    bool offerAddDevice() const;

    // The devices are those of a folder of favourites, and can be taken out of it.
    bool isFolderSelected() const;

signals:
    void changed();

private:
    bool isGroupsScopeSelected() const;

    DeviceAccessModel &m_devices;
    DeviceFilters &m_filters;
    SignInModel &m_account;
    ScopesModel &m_scopes;
    FavoritesModel &m_favorites;
    AppNavigationViewModel &m_navigation;
};
