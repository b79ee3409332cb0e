#include "AppNavigationViewModel.h"

#include "AppNavigationListener.h"

#include "shell/base/EnumName.h"
#include "shell/reporting/AnalyticsService.h"

AppNavigationViewModel::AppNavigationViewModel(BinaryMessenger &host, AnalyticsService &analytics)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/appNavigationCh")), m_inboundSettings(host),
      m_analytics(analytics)
{
    m_channel.on("setInitialPage", [this](const QVariant &name) { setInitialPage(name); });
}

void AppNavigationViewModel::init(QObject *context, std::function<void()> ready)
{
    if (m_initialPageSet)
        ready();
    else
        // Later, so that the host has its answer before the window builds its views.
        connect(this, &AppNavigationViewModel::initialPageSet, context, std::move(ready), Qt::QueuedConnection);
}

bool AppNavigationViewModel::isSettingsPages() const
{
    return m_currentPage == AppPages::OutboundSettings || m_currentPage == AppPages::AppSettings
        || m_currentPage == AppPages::InboundSettings;
}

void AppNavigationViewModel::setInitialPage(const QVariant &name)
{
    const auto page = name.typeId() == QMetaType::QString ? enumNamed<AppPages::Page>(name.toString()) : std::nullopt;
    // A page that this version doesn't have is no reason not to start.
    setCurrentPage(page.value_or(AppPages::Home), page.has_value(), false);
    if (std::exchange(m_initialPageSet, true))
        return;
    emit initialPageSet();
}

void AppNavigationViewModel::setCurrentPage(AppPages::Page page, bool forceUpdate, bool sendAnalytics)
{
    if (page == m_currentPage && !forceUpdate)
        return;
    m_channel.call(QLatin1StringView("saveCurrentPage"), enumName(page));
    if (sendAnalytics)
        m_analytics.openView(enumName(page));
    const AppPages::Page before = std::exchange(m_currentPage, page);
    for (AppNavigationListener *listener : std::as_const(m_listeners))
        listener->currentPageChanged(page);
    emit currentPageChanged();
    // A page that goes still writes what was typed there.
    if (before == AppPages::InboundSettings)
        m_inboundSettings.resetInboundSettings();
}

void AppNavigationViewModel::setDaExtraPage(DAExtraPages::Page page)
{
    m_analytics.openView(enumName(page));
    if (page == m_daExtraPage)
        return;
    m_daExtraPage = page;
    emit daExtraPageChanged();
}
