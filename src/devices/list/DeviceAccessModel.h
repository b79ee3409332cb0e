#pragma once

#include "DeviceAccessListener.h"
#include "DeviceListModel.h"
#include "DeviceListReader.h"
#include "DeviceRenaming.h"
#include "DeviceViewModel.h"

#include "devices/table/ListDisplayOptions.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <functional>
#include <map>
#include <memory>

class DeviceFilters;
class SignInModel;
class StorageManager;

// The device list as the host gives it. The host filters; here it is sorted. The table and the grid follow as listeners.
class DeviceAccessModel : public QObject, public Shared<DeviceAccessModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(DeviceListModel *recentServers READ recentServers CONSTANT)
    Q_PROPERTY(bool isGridView READ isGridView NOTIFY changed)
    Q_PROPERTY(bool isBusy READ isBusy NOTIFY changed)
    Q_PROPERTY(bool isListed READ isListed NOTIFY changed)
    Q_PROPERTY(DeviceRenaming *renaming READ renaming CONSTANT)
public:
    DeviceAccessModel(BinaryMessenger &host, SignInModel &account, StorageManager &preferences, DeviceFilters &filters);

    // They are told in the order in which they came, and live as long as this.
    void addDeviceAccessListener(DeviceAccessListener *listener) { m_listeners.append(listener); }

    // Every time the devices are opened.
    Q_INVOKABLE void initDeviceList();

    // The devices to show, in the chosen order.
    const QList<DeviceViewModel> &getServers() const { return m_shown; }
    int deviceCount() const { return int(m_shown.size()); }
    // What is shown is what the host has. Before its first list, and after a refused one, nothing is known.
    bool isListed() const { return m_listing == Listing::Known; }
    bool isRefused() const { return m_listing == Listing::Refused; }
    // Before the host's filtering, as it has told.
    int totalUnfilteredServers() const { return m_totalUnfilteredServers; }
    // The same, also of a host that doesn't tell. It decides how the devices are shown as long as nobody has chosen.
    int unfilteredCount() const { return std::max(m_totalUnfilteredServers, m_mostListed); }
    DeviceListModel *recentServers() { return &m_recentServers; }
    bool isGridView() const { return m_isGridView; }
    // The host is still gathering the devices.
    bool isBusy() const { return m_isBusy; }
    bool showConcurrentSessions() const { return m_showConcurrentSessions; }
    void setShowConcurrentSessions(bool show);

    void sortDevices(ListDisplayOptions::Value column, bool ascending);
    // Sorts by a column, or turns the order round when it's sorted by that one already.
    Q_INVOKABLE void toggleSort(ListDisplayOptions::Value column);
    Q_INVOKABLE void setViewOption(bool grid);

    Q_INVOKABLE void listFilteredServers();
    Q_INVOKABLE void updateRecentServers();
    // Empty ids stand for none.
    void selectScope(const QString &scopeId, const QString &groupId = {});
    void selectFavorite(const QString &folderId);

    DeviceRenaming *renaming() { return &m_renaming; }
    Q_INVOKABLE void beginRenaming(const DeviceViewModel &device);

    Q_INVOKABLE void removeServer(const DeviceViewModel &device);
    Q_INVOKABLE void addToFavorites(const DeviceViewModel &device, const QString &folderId);
    Q_INVOKABLE void removeFromFavorites(const DeviceViewModel &device);

signals:
    void changed();
    void serverRemoved(const QString &uuid);
    // The host has put a device into a favourites folder or taken it out, and the list shows it.
    void favoriteChanged(const QString &uuid);

private:
    enum class Listing { Awaited, Known, Refused };
    using Change = DeviceAccessListener::Change;

    void requestServers(Change change);
    void receiveServers(const MethodReply &reply);
    void setServers(const QList<DeviceViewModel> &servers, Change change);
    void forgetServers(Listing listing);
    void updateShown();
    void keepInPlace(const QString &uuid, const QList<DeviceViewModel> &before);
    void sort();
    void notifyListeners(Change change);
    void decideView();
    void narrow(QLatin1StringView filter, const QVariant &by);
    void sendFieldFilters();
    void followAccount();
    void forgetLists();
    void forgetAccount();
    void showName(const QString &uuid, const QString &name);
    // Of the favourites; none takes it out.
    void setFolder(const DeviceViewModel &device, const QString &folderId, std::function<void()> done);

    BinaryMessenger &m_host;
    SignInModel &m_account;
    StorageManager &m_preferences;
    DeviceFilters &m_filters;
    MethodChannel m_fromHost;
    MethodChannel m_busy;
    MethodChannel m_toHost;
    QList<DeviceAccessListener *> m_listeners;

    DeviceListReader m_serverReader;
    DeviceListReader m_recentReader;
    // In the host's order.
    QList<DeviceViewModel> m_servers;
    QList<DeviceViewModel> m_shown;
    DeviceListModel m_recentServers;
    Listing m_listing = Listing::Awaited;
    // The last questions for the lists. Answers to earlier ones are dropped.
    std::unique_ptr<QObject> m_question;
    std::unique_ptr<QObject> m_recentQuestion;
    // The last one of each filter.
    std::map<QLatin1StringView, std::unique_ptr<QObject>> m_filterings;
    // Out of their folder, which the next list shows.
    QStringList m_takenOut;
    bool m_isFilterAwaited = false;
    int m_totalUnfilteredServers = 0;
    // Of the last list that nothing narrowed.
    int m_mostListed = 0;
    bool m_isOneScope = false;
    bool m_isOneFolder = false;
    DeviceRenaming m_renaming;
    ListDisplayOptions::Value m_sortOption = ListDisplayOptions::Name;
    bool m_sortAscending = true;
    bool m_isGridView = true;
    // The number of devices chooses between grid and table, and there are none yet.
    bool m_viewIsOpen = true;
    bool m_isBusy = true;
    bool m_showConcurrentSessions = false;
};
