#pragma once

#include "DeviceAccessListener.h"
#include "DeviceListModel.h"
#include "DeviceListReader.h"
#include "DeviceViewModel.h"

#include "devices/table/ListDisplayOptions.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <functional>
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
    Q_PROPERTY(QString renamedUuid READ renamedUuid NOTIFY renamedUuidChanged)
public:
    DeviceAccessModel(BinaryMessenger &host, SignInModel &account, StorageManager &preferences, DeviceFilters &filters);
    ~DeviceAccessModel() override;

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
    Q_INVOKABLE void selectScope(const QString &scopeId, const QString &groupId = {});
    Q_INVOKABLE void selectFavorite(const QString &folderId);

    // One device at a time is renamed. The host gets each letter, so there is no further step; only a name that is taken
    // back, or emptied, becomes the old one again. Until the end its row stays where it is, though the new name may ask for
    // another place, or not fit the filters.
    QString renamedUuid() const;
    Q_INVOKABLE void beginRenaming(const DeviceViewModel &device);
    Q_INVOKABLE void renameTo(const QString &name);
    Q_INVOKABLE void takeNameBack();
    // Unless another one has begun meanwhile.
    Q_INVOKABLE void endRenaming(const QString &uuid);

    Q_INVOKABLE void removeServer(const DeviceViewModel &device);
    Q_INVOKABLE void addToFavorites(const DeviceViewModel &device, const QString &folderId);
    Q_INVOKABLE void removeFromFavorites(const DeviceViewModel &device);

signals:
    void changed();
    void renamedUuidChanged();
    void serverRemoved(const QString &uuid);
    // The host has put a device into a favourites folder or taken it out, and the list shows it.
    void favoriteChanged(const QString &uuid);
    // What was asked for hasn't happened: the device of this name is as it was.
    void changeRefused(const QString &name);

private:
    enum class Listing { Awaited, Known, Refused };
    using Change = DeviceAccessListener::Change;
    using Done = std::function<void()>;
    struct Renaming;

    void requestServers(Change change, Done done = {});
    void receiveServers(const MethodReply &reply);
    void setServers(const QList<DeviceViewModel> &servers, Change change);
    void forgetServers(Listing listing);
    void updateShown();
    void keepInPlace(const QString &uuid, const QList<DeviceViewModel> &before);
    void sort();
    void notifyListeners(Change change);
    void decideView();
    void sendFieldFilters();
    void followAccount();
    void setUserRecParam(const DeviceViewModel &device, const char *parameter, const QString &value,
                         std::function<void(bool accepted)> answered);
    void endRenaming();
    void sendName(const std::shared_ptr<Renaming> &renaming, const QString &name);
    void showName(const QString &uuid, const QString &name);
    void settle(const Renaming &renaming);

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
    // Answers to earlier questions are dropped.
    int m_lastQuestion = 0;
    bool m_isFilterAwaited = false;
    int m_totalUnfilteredServers = 0;
    // Of the last list that nothing narrowed.
    int m_mostListed = 0;
    bool m_isOneScope = false;
    bool m_isOneFolder = false;
    std::shared_ptr<Renaming> m_renaming;
    // One that ended with the old name, until the host lists the device under it: its lists still have the order of the
    // abandoned name.
    std::shared_ptr<Renaming> m_takenBack;
    ListDisplayOptions::Value m_sortOption = ListDisplayOptions::Name;
    bool m_sortAscending = true;
    bool m_isGridView = true;
    // The number of devices chooses between grid and table, and there are none yet.
    bool m_viewIsOpen = true;
    bool m_isBusy = true;
    bool m_showConcurrentSessions = false;
};
