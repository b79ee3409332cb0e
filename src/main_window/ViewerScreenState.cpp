/*
 * Decides what the main window shows: the page, the column beside it, and the sign-in and set-up
 * pages over them. After the first frame, or at once for a hidden window, checkSignedInUser()
 * settles the starting page and begins to follow the account. From then on each account change
 * runs through followAccount(), which opens sign-in if it is asked for, moves to another page when
 * somebody signs in or out, and leaves a page that the account has no use of. Focus and closing
 * are passed on to the host.
 */
#include "ViewerScreenState.h"

#include "account/SignInModel.h"
#include "main_window/side_bar/SideBarEntries.h"
#include "shell/base/EnumName.h"
#include "shell/base/FeatureFlags.h"
#include "shell/navigation/AppNavigationViewModel.h"
#include "shell/navigation/DazozevAppNavigationService.h"
#include "shell/reporting/AnalyticsService.h"
#include "shell/window/LoomWindowManager.h"
#include "sign_in/set_up/SetUpFlowBloc.h"

#include <QQuickWindow>

ViewerScreenState::ViewerScreenState(BinaryMessenger &host, SignInModel &account, const SetUpFlowBloc &setUp,
                                     AppNavigationViewModel &navigation, DazozevAppNavigationService &routes,
                                     AnalyticsService &analytics)
    : m_account(account), m_setUp(setUp), m_navigation(navigation), m_routes(routes), m_analytics(analytics),
      m_channel(host, QStringLiteral("com.ostrane.viewer/abWindow"))
{
    connect(&account, &SignInModel::changed, this, &ViewerScreenState::hasFrameChanged);
    connect(&navigation, &AppNavigationViewModel::currentPageChanged, this, &ViewerScreenState::pageChanged);
    // The side column depends on both the page and the extra page, so both send pageChanged.
    connect(&navigation, &AppNavigationViewModel::daExtraPageChanged, this, &ViewerScreenState::pageChanged);
}

void ViewerScreenState::initState(QQuickWindow &window, LoomWindowManager &windowManager, bool hidden)
{
    windowManager.addListener(this);
    m_channel.call(QLatin1StringView("focusChanged"), true);
    // A hidden window swaps no frames, so the check can't wait for one.
    if (hidden) {
        // It may be long until somebody opens the window. Then it's complete, with all that the host has told by then.
        checkSignedInUser();
        return;
    }
    // Frames may be drawn by a thread of their own.
    connect(&window, &QQuickWindow::frameSwapped, this, &ViewerScreenState::checkSignedInUser,
            Qt::ConnectionType(Qt::QueuedConnection | Qt::SingleShotConnection));
}

bool ViewerScreenState::hasFrame() const
{
    return m_account.signInSettled() || m_account.isKelSignedIn();
}

QUrl ViewerScreenState::page() const
{
    return SideBarEntries::view(m_navigation.currentPage());
}

// An empty address means no column: on pages other than DeviceAccess, and there for AllDevices.
QUrl ViewerScreenState::sideColumn() const
{
    if (m_navigation.currentPage() != AppPages::DeviceAccess)
        return {};
    switch (m_navigation.daExtraPage()) {
    case DAExtraPages::Org:
        return QUrl(QStringLiteral("qrc:/Ostrane/Devices/OrganizationSidebar.qml"));
    case DAExtraPages::Groups:
        return QUrl(QStringLiteral("qrc:/Ostrane/Devices/GroupsSidebar.qml"));
    case DAExtraPages::Favorites:
        return QUrl(QStringLiteral("qrc:/Ostrane/Devices/FavoritesSidebar.qml"));
    case DAExtraPages::AllDevices:
        break;
    }
    return {};
}

void ViewerScreenState::checkSignedInUser()
{
    // Connected only now, so account changes before this check don't open the sign-in page.
    connect(&m_account, &SignInModel::changed, this, &ViewerScreenState::followAccount);
    // The last page may have been one that only another installation has.
    if (SideBarEntries::view(m_navigation.currentPage()).isEmpty())
        m_navigation.setCurrentPage(AppPages::Home);
    if (m_account.isSignedIn() || m_account.isKelSignedIn()) {
        // Its teams may still be on their way, so a page that needs them stays until the host says more.
        handleSignInStateChanges();
    } else {
        // This sets signInPageShown, which keeps followAccount() on the next line from opening the
        // page a second time.
        showSignInDialog();
        followAccount();
    }
}

void ViewerScreenState::showSignInDialog()
{
    // Set before navigating and cleared in the callback. In between, account changes find it set
    // and don't ask for the page again.
    m_account.signInPageShown = true;
    m_routes.navigateTo(AppRoutes::SignIn, this, [this] {
        m_account.signInPageShown = false;
        offerSetUp();
    });
}

// Whoever has just signed in may want to reach this computer from elsewhere.
void ViewerScreenState::offerSetUp()
{
    // Read and cleared before the other conditions are looked at, so a request to skip counts for
    // one sign-in page even if set-up wouldn't have been offered anyway.
    const bool isSkipped = std::exchange(m_account.skipSetUpFlow, false);
    if (m_account.isSignedIn() && !m_account.isKelSignedIn() && !isSkipped && !m_setUp.completedJoinDevice()
        && FeatureFlags::hasInbound())
        m_routes.navigateTo(AppRoutes::SetUpFlow);
}

// The order matters: handleSignInStateChanges() may change the page, and validateAndRedirectPage()
// then judges the page that came of it.
void ViewerScreenState::followAccount()
{
    if (m_account.mode() != SignInModel::SignInMode::None && !m_account.signInPageShown)
        showSignInDialog();
    handleSignInStateChanges();
    validateAndRedirectPage();
}

// Compares the account with what was seen last and acts on the difference, so calling it again
// without a change does nothing. The last values are kept in the account model, not here.
void ViewerScreenState::handleSignInStateChanges()
{
    const auto showOrganization = [this] {
        m_navigation.setCurrentPage(AppPages::DeviceAccess);
        m_navigation.setDaExtraPage(DAExtraPages::Org);
    };
    // exchange() stores the new value and returns the old one: true before and false now is a
    // sign-out, which leads Home. It stands left of && so that the value is stored on each call.
    if (std::exchange(m_account.lastSignedIn, m_account.isSignedIn()) && !m_account.isSignedIn())
        m_navigation.setCurrentPage(AppPages::Home);
    // The other way round: false before and true now. It comes after the sign-out check, so if
    // both happen at once the organization page wins over Home.
    if (!std::exchange(m_account.lastKelSignedIn, m_account.isKelSignedIn()) && m_account.isKelSignedIn())
        showOrganization();
    // A request that is used up by reading it; otherwise every later account change would pull the
    // user back to this page.
    if (std::exchange(m_account.openOrgDevices, false))
        showOrganization();
}

// Leaves CodeDazozev for Home when the listed teams include none of the enterprise UX kind. Until
// the teams are listed their absence proves nothing, so the page stays.
void ViewerScreenState::validateAndRedirectPage()
{
    // The teams may come later than the account.
    if (m_account.hasListedTeams() && !m_account.hasEnterpriseUxTeams()
        && m_navigation.currentPage() == AppPages::CodeDazozev)
        m_navigation.setCurrentPage(AppPages::Home);
}

void ViewerScreenState::onWindowFocus()
{
    m_channel.call(QLatin1StringView("focusChanged"), true);
    // Coming back to the window counts as opening the last view again; if none was recorded, the
    // name of the current page stands in.
    const QString view = m_analytics.lastView();
    m_analytics.openView(view.isEmpty() ? enumName(m_navigation.currentPage()) : view);
}

void ViewerScreenState::onWindowBlur()
{
    m_channel.call(QLatin1StringView("focusChanged"), false);
}

void ViewerScreenState::onWindowClose()
{
    m_channel.call(QLatin1StringView("windowClosed"));
}
