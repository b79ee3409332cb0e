#pragma once

#include "AppPages.h"
#include "DAExtraPages.h"

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"
#include "shell/host_services/InboundSettingsReset.h"

#include <QQmlEngine>

#include <functional>

class AnalyticsService;
class AppNavigationListener;

// Which page the main window shows, and which one within the devices page. The host keeps the page for the next time
// and says at the start which one to open.
class AppNavigationViewModel : public QObject, public Shared<AppNavigationViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(AppPages::Page currentPage READ currentPage NOTIFY currentPageChanged)
public:
    AppNavigationViewModel(BinaryMessenger &host, AnalyticsService &analytics);

    // `ready` runs once the host has said which page to open, now if it has already.
    void init(QObject *context, std::function<void()> ready);

    AppPages::Page currentPage() const { return m_currentPage; }
    DAExtraPages::Page daExtraPage() const { return m_daExtraPage; }
    bool isSettingsPages() const;

    // The current page again does nothing, unless forced.
    Q_INVOKABLE void setCurrentPage(AppPages::Page page, bool forceUpdate = false, bool sendAnalytics = true);
    void setDaExtraPage(DAExtraPages::Page page);

    // It stays for good.
    void addListener(AppNavigationListener *listener) { m_listeners.append(listener); }

signals:
    void currentPageChanged();
    void daExtraPageChanged();
    void initialPageSet();

private:
    void setInitialPage(const QVariant &name);

    NativeChannel m_channel;
    InboundSettingsReset m_inboundSettings;
    AnalyticsService &m_analytics;
    QList<AppNavigationListener *> m_listeners;
    AppPages::Page m_currentPage = AppPages::Home;
    DAExtraPages::Page m_daExtraPage = DAExtraPages::AllDevices;
    bool m_initialPageSet = false;
};
