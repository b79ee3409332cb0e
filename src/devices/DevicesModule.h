#pragma once

#include "IbConnsModel.h"
#include "ObConnsModel.h"

#include "account/AccountModule.h"
#include "devices/filters/DeviceFilters.h"
#include "devices/grid/DeviceAccessGridViewModel.h"
#include "devices/list/DeviceAccessModel.h"
#include "devices/page/DeviceAccessPageModel.h"
#include "devices/search/SearchMenuModel.h"
#include "devices/side_column/DaExtraSideBarViewModel.h"
#include "devices/side_column/FavoritesModel.h"
#include "devices/side_column/ScopesModel.h"
#include "devices/side_column/ShownDevices.h"
#include "devices/table/DeviceAccessListViewModel.h"
#include "devices/table/ListViewTableViewModel.h"
#include "shell/ShellModule.h"

struct DevicesModule
{
    const WindowParts &parts;
    MainShellModule &shell;
    AccountModule &account;

    ObConnsModel outbound{parts.host};
    IbConnsModel inbound{parts.host};
    DeviceFilters filters{parts.host, account.signIn, parts.preferences};
    DeviceAccessModel list{parts.host, account.signIn, parts.preferences, filters};
    DeviceAccessListViewModel table{list, account.signIn, parts.preferences};
    DeviceAccessGridViewModel grid{list, parts.preferences};
    ListViewTableViewModel columnWidths{parts.preferences};
    SearchMenuModel search{parts.host, list, filters, shell.connecting, shell.navigation, parts.analytics};
    ScopesModel scopes{parts.host};
    FavoritesModel favorites{parts.host};
    DaExtraSideBarViewModel sideColumn{parts.preferences};
    ShownDevices shown{list, scopes, favorites, shell.navigation, account.signIn};
    DeviceAccessPageModel page{list, filters, account.signIn, scopes, favorites, shell.navigation};
    const QMetaObject::Connection reload = QObject::connect(
        &shell.application, &LoomAppComms::deviceListReloadRequested, &list, &DeviceAccessModel::listFilteredServers);
};
