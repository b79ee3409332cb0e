#pragma once

#include "devices/list/DeviceListReader.h"
#include "devices/list/DevicePages.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QDeadlineTimer>
#include <QQmlEngine>

class AnalyticsService;
class AppNavigationViewModel;
class DazozevToDeviceService;
class DeviceAccessModel;
class DeviceFilters;

// The quick search: the host finds devices for the text, and one of them, or the text as an address, is connected to.
//
// The Enter key does what can be seen. So the panel is open whenever something is chosen by key, and what was chosen stays
// chosen as long as it is found.
class SearchMenuModel : public QObject, public Shared<SearchMenuModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString searchText READ searchText WRITE setSearchText NOTIFY changed)
    Q_PROPERTY(QString query READ query NOTIFY changed)
    Q_PROPERTY(bool isMenuShown READ isMenuShown NOTIFY changed)
    Q_PROPERTY(DevicePages *pages READ pages CONSTANT)
    Q_PROPERTY(QString selectedUuid READ selectedUuid NOTIFY changed)
    Q_PROPERTY(bool isAddressSelected READ isAddressSelected NOTIFY changed)
    Q_PROPERTY(bool showDazozevToAddressItem READ showDazozevToAddressItem NOTIFY changed)
    Q_PROPERTY(bool isNothingFound READ isNothingFound NOTIFY changed)
public:
    SearchMenuModel(BinaryMessenger &host, DeviceAccessModel &devices, DeviceFilters &filters,
                    DazozevToDeviceService &connecting, AppNavigationViewModel &navigation,
                    AnalyticsService &analytics);

    const QString &searchText() const { return m_searchText; }
    void setSearchText(const QString &text);
    // The text without the space around it.
    QString query() const { return m_searchText.trimmed(); }
    bool isMenuShown() const { return m_isMenuShown; }
    DevicePages *pages() { return &m_pages; }
    // Of the chosen device; empty for none.
    const QString &selectedUuid() const { return m_selectedUuid; }
    // The offer to take the text for an address is chosen. It isn't while the host may still find a device for it.
    bool isAddressSelected() const { return m_isAddressSelected && showDazozevToAddressItem(); }
    bool showDazozevToAddressItem() const;
    // Nor can the text be an address.
    bool isNothingFound() const;

    void showSearchMenu();
    // The text, what was found and what is chosen of it stay.
    Q_INVOKABLE void hideSearchMenu();
    Q_INVOKABLE void selectNext() { moveSelection(1); }
    Q_INVOKABLE void selectPrevious() { moveSelection(-1); }

    // Enter: connects to what is chosen, or once the host has found it. A closed panel opens first.
    Q_INVOKABLE void submit();
    // Whoever turns to something else no longer waits for that.
    Q_INVOKABLE void stopWaiting() { m_submitWhenAnswered = false; }
    Q_INVOKABLE void dazozevToDevice(const DeviceViewModel &device);
    Q_INVOKABLE void dazozevToAddress();
    // Shows the devices page with the text as its only filter.
    Q_INVOKABLE void viewInDeviceList();

signals:
    void changed();

private:
    void listServers();
    void receiveServers(const MethodReply &reply, const QString &query);
    void setServers(const QList<DeviceViewModel> &servers, const QString &query);
    void removeServer(const QString &uuid);
    void moveSelection(int by);
    void dazozevToSelection();
    void openDevices();
    // What was found belongs to the text as it is now.
    bool isUpToDate() const { return m_answeredQuery == query(); }
    bool isFound(const QString &uuid) const;
    using Text = const QString &(DeviceViewModel::*)() const;
    const DeviceViewModel *match(Text text) const;

    DeviceFilters &m_filters;
    DazozevToDeviceService &m_connecting;
    AppNavigationViewModel &m_navigation;
    AnalyticsService &m_analytics;
    MethodChannel m_channel;

    QString m_searchText;
    bool m_isMenuShown = false;
    DeviceListReader m_serverReader;
    DevicePages m_pages;
    QString m_selectedUuid;
    bool m_isAddressSelected = false;
    QString m_answeredQuery;
    // Answers to earlier questions are dropped.
    int m_lastQuestion = 0;
    bool m_isWaiting = false;
    bool m_submitWhenAnswered = false;
    // So long a further Enter for the same text is impatience.
    QDeadlineTimer m_justConnected;
};
