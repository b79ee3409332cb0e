#include "SideBarEntries.h"

#include "account/SignInModel.h"
#include "devices/IbConnsModel.h"
#include "devices/ObConnsModel.h"
#include "devices/side_column/ScopesModel.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/base/FeatureFlags.h"
#include "shell/host_services/PortalModel.h"
#include "shell/navigation/AppNavigationViewModel.h"

namespace {

using Context = SideBarContext;
using Texts = AppLocalizations;
using Section = ExpandableSidebarPage::Page;

bool hasOutbound(const Context &window)
{
    return window.outbound.enabled();
}

bool hasServer(const Context &window)
{
    return window.inbound.enabled() && !window.account.isKelSignedIn();
}

bool hasScope(const Context &window)
{
    return window.scopes.getSelectedScopeModel();
}

// The side bar, top to bottom. To add a page to the main window:
//   1. name it in shell/navigation/AppPages.h, since the host keeps the current one by that name;
//   2. write its view in its feature's folder;
//   3. give it a row here: the page, the view (module and file), and its entry with the rule when that is offered.
const SideBarRow rows[] = {
    {.key = "sideBarHomeButton",
     .title = &Texts::home_title,
     .icon = "homeVariantOutline",
     .isOffered = [](const Context &window) { return !window.account.isKelSignedIn(); },
     .page = AppPages::Home,
     .view = "Home/Home"},

    {.key = "sideBarDeviceAccessButton",
     .title = &Texts::da_device_list_title,
     .icon = "devices",
     .isOffered = hasOutbound,
     .page = AppPages::DeviceAccess,
     .view = "Devices/DeviceAccess",
     .opens = Section::Devices},
    {.key = "sideBarAllDevicesAccessButton",
     .title = &Texts::side_bar_all_devices,
     .icon = "devices",
     .isOffered = hasScope,
     .devicesPage = DAExtraPages::AllDevices,
     .below = Section::Devices},
    {.key = "sideBarMyOrgButton",
     .title = &Texts::side_bar_my_org,
     .icon = "fileTree",
     .isOffered = hasScope,
     .devicesPage = DAExtraPages::Org,
     .below = Section::Devices},
    {.key = "sideBarGroupsButton",
     .title = &Texts::side_bar_groups,
     .icon = "group",
     .isOffered = [](const Context &window) { return hasScope(window) && !window.account.isKelSignedIn(); },
     .devicesPage = DAExtraPages::Groups,
     .below = Section::Devices},
    {.key = "sideBarFavoritesButton",
     .title = &Texts::side_bar_favorites,
     .icon = "star",
     .isOffered = hasScope,
     .devicesPage = DAExtraPages::Favorites,
     .below = Section::Devices},

    {.key = "sideBarCodeDazozevButton",
     .title = &Texts::side_bar_quick_dazozev,
     .icon = "lanConnect",
     .badge = "CodeDazozev/CodeDazozevBadge",
     .isOffered =
         [](const Context &window) { return !window.account.isKelSignedIn() && window.account.hasEnterpriseUxTeams(); },
     .page = AppPages::CodeDazozev,
     .view = "CodeDazozev/CodeDazozev"},
    {.key = "sideBarFernButton",
     .title = &Texts::side_bar_fern,
     .icon = "faceAgent",
     .isOffered = [](const Context &window) { return hasOutbound(window) && !window.account.isKelSignedIn(); },
     .page = AppPages::Fern,
     .view = "Session/Fernly"},
    {.key = "sideBarManageTeamButton",
     .title = &Texts::side_bar_manage_team,
     .icon = "accountGroup",
     .isOffered =
         [](const Context &window) { return window.scopes.canManageTeams() && !window.account.isKelSignedIn(); },
     .website = &PortalModel::openPortal},
    {.key = "sideBarMyDeviceButton",
     .title = &Texts::side_bar_server,
     .svgIcon = "icn_ostr_svr",
     .isInstalled = FeatureFlags::hasInbound,
     .isOffered = hasServer,
     .page = AppPages::MyDevice,
     .view = "MyDevice/MyDevice"},

    {.key = "sideBarSettingsButton", .title = &Texts::side_bar_settings, .icon = "cog", .opens = Section::Settings},
    {.key = "sideBarApplicationSettingsButton",
     .title = &Texts::side_bar_application_settings,
     .icon = "applicationOutline",
     .isOffered = [](const Context &window) { return window.account.isSignedIn() || window.account.isKelSignedIn(); },
     .page = AppPages::AppSettings,
     .view = "Settings/ApplicationSettings",
     .below = Section::Settings},
    {.key = "sideBarOutboundSettingsButton",
     .title = &Texts::side_bar_outbound_settings,
     .svgIcon = "outbound_nav",
     .isOffered = hasOutbound,
     .page = AppPages::OutboundSettings,
     .view = "Settings/OutboundSettings",
     .below = Section::Settings},
    {.key = "sideBarInboundSettingsButton",
     .title = &Texts::side_bar_inbound_settings,
     .svgIcon = "inbound_nav",
     .isInstalled = FeatureFlags::hasInbound,
     .isOffered = hasServer,
     .page = AppPages::InboundSettings,
     .view = "Settings/InboundSettings",
     .below = Section::Settings},

    {.key = "sideBarHelpButton",
     .title = &Texts::side_bar_help,
     .icon = "helpCircleOutline",
     .website = &PortalModel::openTechSupport},
    {.key = "sideBarTestFeaturesButton",
     .icon = "testTube",
     .isInstalled = FeatureFlags::testFeaturesEnabled,
     .page = AppPages::TestFeatures,
     .view = "Notifications/TestFeatures"},
};

} // namespace

SideBarEntries::SideBarEntries(const SideBarContext &context)
    : m_context(context), m_entries(make(ExpandableSidebarPage::None))
{
    connect(&context.account, &SignInModel::changed, this, &SideBarEntries::changed);
    connect(&context.scopes, &ScopesModel::changed, this, &SideBarEntries::changed);
    connect(&context.outbound, &ObConnsModel::enabledChanged, this, &SideBarEntries::changed);
    connect(&context.inbound, &IbConnsModel::enabledChanged, this, &SideBarEntries::changed);
    connect(&context.navigation, &AppNavigationViewModel::currentPageChanged, this, &SideBarEntries::changed);
    connect(&context.navigation, &AppNavigationViewModel::daExtraPageChanged, this, &SideBarEntries::changed);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &SideBarEntries::changed);
}

QList<SideBarEntry *> SideBarEntries::make(ExpandableSidebarPage::Page below)
{
    QList<SideBarEntry *> entries;
    for (const SideBarRow &row : rows) {
        if (row.below != below)
            continue;
        QList<SideBarEntry *> pages;
        if (row.opens != ExpandableSidebarPage::None)
            pages = make(row.opens);
        entries.append(new SideBarEntry(row, m_context, pages, this));
        connect(this, &SideBarEntries::changed, entries.constLast(), &SideBarEntry::changed);
    }
    return entries;
}

QUrl SideBarEntries::view(AppPages::Page page)
{
    for (const SideBarRow &row : rows) {
        if (row.page == page && row.isThere())
            return SideBarEntry::viewUrl(row.view);
    }
    return {};
}
