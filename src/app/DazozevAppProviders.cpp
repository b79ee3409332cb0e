#include "DazozevAppProviders.h"

#include "account/SignInModel.h"
#include "devices/DaExtraSideBarViewModel.h"
#include "devices/DeviceAccessModel.h"
#include "devices/DeviceAccessPageModel.h"
#include "devices/FavoritesModel.h"
#include "devices/IbConnsModel.h"
#include "devices/ObConnsModel.h"
#include "devices/ScopesModel.h"
#include "devices/grid/DeviceAccessGridViewModel.h"
#include "devices/search/SearchMenuModel.h"
#include "devices/table/DeviceAccessListViewModel.h"
#include "devices/table/ListViewTableViewModel.h"
#include "main_window/ViewerScreenState.h"
#include "main_window/side_bar/AppPagesNavigation.h"
#include "main_window/side_bar/SideBarEntries.h"
#include "main_window/side_bar/SideBarViewModel.h"
#include "platform/StorageManager.h"
#include "shell/AnalyticsService.h"
#include "shell/AppNavigationViewModel.h"
#include "shell/DazozevAppNavigationService.h"
#include "shell/DazozevToDeviceService.h"
#include "shell/LoomAppComms.h"
#include "shell/PortalModel.h"
#include "shell/Registry.h"
#include "widgets/dialogs/MsgBoxModel.h"

void DazozevAppProviders::ensureInitialized(BinaryMessenger &host, LoomWindowManager &window)
{
    auto &analytics = locate<AnalyticsService>();
    auto &preferences = locate<StorageManager>();

    auto &navigation = models().add(new AppNavigationViewModel(host, analytics));
    auto &account = models().add(new SignInModel(host, analytics, window));
    auto &devices = models().add(new DeviceAccessModel(host, account, preferences));
    models().add(new DeviceAccessListViewModel(devices, account, preferences));
    models().add(new DeviceAccessGridViewModel(devices, preferences));
    models().add(new SearchMenuModel(host, devices, locate<DazozevToDeviceService>(), navigation, analytics));
    auto &scopes = models().add(new ScopesModel(host));
    models().add(new PortalModel(host));
    auto &sideBar = models().add(new SideBarViewModel(preferences));
    auto &favorites = models().add(new FavoritesModel(host));
    auto &outbound = models().add(new ObConnsModel(host));
    auto &inbound = models().add(new IbConnsModel(host));
    auto &hostApplication = models().add(new LoomAppComms(host, window));
    QObject::connect(&hostApplication, &LoomAppComms::deviceListReloadRequested, &devices,
                     &DeviceAccessModel::listFilteredServers);
    models().add(new DaExtraSideBarViewModel(preferences));
    models().add(new ListViewTableViewModel(preferences));
    models().add(new MsgBoxModel(host));
    models().add(new DeviceAccessPageModel(devices, account, scopes, favorites, navigation));

    auto &routes = services().add(new DazozevAppNavigationService(
        {{QStringLiteral("/sign-in"), QUrl(QStringLiteral("qrc:/Ostrane/SignIn/SignInPageWidget.qml")), false}}));
    models().add(new SideBarEntries(account, scopes, outbound, inbound));
    models().add(new AppPagesNavigation(navigation, sideBar, devices, scopes, favorites));
    models().add(new ViewerScreenState(host, account, navigation, routes, analytics));
}
