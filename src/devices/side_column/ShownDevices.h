#pragma once

#include "platform/window/Shared.h"
#include "shell/navigation/DAExtraPages.h"

#include <QQmlEngine>

class AppNavigationViewModel;
class DeviceAccessModel;
class FavoritesModel;
class ScopesModel;
class SignInModel;

// Which devices the list shows: those of the page within the devices, narrowed to what is chosen in the column beside them.
class ShownDevices : public QObject, public Shared<ShownDevices>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    ShownDevices(DeviceAccessModel &list, ScopesModel &scopes, FavoritesModel &favorites,
                 AppNavigationViewModel &navigation, const SignInModel &account);

    // With what was last chosen there.
    Q_INVOKABLE void openPage(DAExtraPages::Page page);

    // By the keys of the columns' trees. A group or a folder that is chosen again is let go.
    Q_INVOKABLE void chooseOrganization(const QString &key);
    Q_INVOKABLE void chooseGroup(const QString &key);
    Q_INVOKABLE void chooseFolder(const QString &key);

private:
    void openOrganizations();
    void listOrganization();
    void followFolder();
    void forgetChoices();

    DeviceAccessModel &m_list;
    ScopesModel &m_scopes;
    FavoritesModel &m_favorites;
    AppNavigationViewModel &m_navigation;
};
