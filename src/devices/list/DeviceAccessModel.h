#pragma once

#include "DeviceAccessListener.h"
#include "DeviceListModel.h"
#include "DeviceListReader.h"
#include "DeviceViewModel.h"

#include "devices/filters/DeviceFilter.h"
#include "devices/filters/FilterOption.h"
#include "devices/filters/SelectedFiltersModel.h"
#include "devices/table/ListDisplayOptions.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <array>
#include <functional>

class SignInModel;
class StorageManager;

// The device list as the host gives it. The host filters; here it is sorted, and the user's filters are kept. The table
// and the grid follow as listeners.
class DeviceAccessModel : public QObject, public Shared<DeviceAccessModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(DeviceListModel *recentServers READ recentServers CONSTANT)
    Q_PROPERTY(bool isGridView READ isGridView NOTIFY changed)
    Q_PROPERTY(bool isBusy READ isBusy NOTIFY changed)
    Q_PROPERTY(QVariantList filters READ filterObjects CONSTANT)
    Q_PROPERTY(SelectedFiltersModel *selectedFilters READ selectedFilters CONSTANT)
public:
    DeviceAccessModel(BinaryMessenger &host, SignInModel &account, StorageManager &preferences);

    const SignInModel &account() const { return m_account; }

    // They are told in the order in which they came, and live as long as this.
    void addDeviceAccessListener(DeviceAccessListener *listener) { m_listeners.append(listener); }

    // Every time the devices are opened.
    Q_INVOKABLE void initDeviceList();

    // The devices to show, in the chosen order.
    const QList<DeviceViewModel> &getServers() const { return m_shown; }
    int deviceCount() const { return int(m_shown.size()); }
    // Before the host's filtering.
    int totalUnfilteredServers() const { return m_totalUnfilteredServers; }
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

    void listFilteredServers();
    Q_INVOKABLE void updateRecentServers();
    // Empty ids stand for none.
    Q_INVOKABLE void selectScope(const QString &scopeId, const QString &groupId = {});
    Q_INVOKABLE void selectFavorite(const QString &folderId);

    bool isFiltered() const;
    // One object for each option, in their order.
    const QList<DeviceFilter *> &filters() const { return m_filters; }
    // Those that the user has chosen, in the order of choosing.
    SelectedFiltersModel *selectedFilters() const { return m_selectedFilters; }
    const QList<FilterOption::Value> &selectedFilterOptions() const { return m_selectedFilterOptions; }
    const QStringList &appliedFilters(FilterOption::Value option) const { return m_appliedFilters.at(option); }
    const QStringList &editableFilters(FilterOption::Value option) const { return m_editableFilters.at(option); }
    const QStringList &filterOptionValues(FilterOption::Value option) const { return m_filterOptionValues.at(option); }
    // Chooses an option, or forgets it with all its values.
    void setFilters(FilterOption::Value option);
    // With `reset`, every other option loses its values.
    void updateAppliedFilters(FilterOption::Value option, const QStringList &values, bool reset = false);
    void saveEditableFilters(FilterOption::Value option, const QStringList &values);

    // Each letter counts, there is no further step.
    Q_INVOKABLE void renameServer(const DeviceViewModel &device, const QString &name);
    Q_INVOKABLE void removeServer(const DeviceViewModel &device);
    Q_INVOKABLE void addToFavorites(const DeviceViewModel &device, const QString &folderId);
    Q_INVOKABLE void removeFromFavorites(const DeviceViewModel &device);

signals:
    void changed();
    void filtersChanged();
    void serverRemoved(const QString &uuid);
    // The host has put a device into a favourites folder or taken it out, and the list shows it.
    void favoriteChanged(const QString &uuid);

private:
    QVariantList filterObjects() const { return QVariant::fromValue(m_filters).toList(); }

    using Change = DeviceAccessListener::Change;
    using Done = std::function<void()>;
    using TextsByFilter = std::array<QStringList, FilterOption::None>;

    void requestServers(Change change, Done done = {});
    void setServers(const QList<DeviceViewModel> &servers, Change change);
    void sort();
    void notifyListeners(Change change);
    void decideView();

    void restoreFilters();
    void sendFieldFilters();
    void setApplied(FilterOption::Value option, const QStringList &values);
    void updateFilterValues(FilterOption::Value option);
    void followAccount();
    void setUserRecParam(const DeviceViewModel &device, const char *parameter, const QString &value, Done done);

    SignInModel &m_account;
    StorageManager &m_preferences;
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
    int m_totalUnfilteredServers = 0;
    ListDisplayOptions::Value m_sortOption = ListDisplayOptions::Name;
    bool m_sortAscending = true;
    bool m_isGridView = true;
    // The number of devices chooses between grid and table, and there are none yet.
    bool m_viewIsOpen = true;
    bool m_isBusy = true;
    bool m_showConcurrentSessions = false;

    QList<DeviceFilter *> m_filters;
    SelectedFiltersModel *m_selectedFilters;
    QList<FilterOption::Value> m_selectedFilterOptions;
    TextsByFilter m_appliedFilters;
    TextsByFilter m_editableFilters;
    TextsByFilter m_filterOptionValues;
};
