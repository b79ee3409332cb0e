#include "DeviceAccessModel.h"

#include "account/SignInModel.h"
#include "platform/messages/MessageError.h"
#include "platform/storage/StorageManager.h"
#include "shell/base/EnumName.h"
#include "shell/base/FeatureFlags.h"

namespace {

const QString gridViewKey = QStringLiteral("serverUiGridView");
const QString totalKey = QStringLiteral("serverUiListTotalUnfilteredServers");
const QString filterOptionsKey = QStringLiteral("serverUiFilterOptions");

QString appliedKey(FilterOption::Value option)
{
    return QStringLiteral("serverUiFilterBy%1Input").arg(enumName(option));
}

QString editableKey(FilterOption::Value option)
{
    return QStringLiteral("serverUiFilterBy%1EditableInput").arg(enumName(option));
}

void store(StorageManager &preferences, const QString &key, const QStringList &values)
{
    if (values.isEmpty())
        preferences.remove(key);
    else
        preferences.setStringList(key, values);
}

template <typename Key> void sortBy(QList<DeviceViewModel> &devices, Key key)
{
    std::stable_sort(devices.begin(), devices.end(),
                     [&](const DeviceViewModel &a, const DeviceViewModel &b) { return key(a) < key(b); });
}

} // namespace

DeviceAccessModel::DeviceAccessModel(BinaryMessenger &host, SignInModel &account, StorageManager &preferences)
    : m_account(account), m_preferences(preferences),
      m_fromHost(host, QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative")),
      m_busy(host, QStringLiteral("com.ostrane.dazozev/isBusyChannel")),
      m_toHost(host, QStringLiteral("com.ostrane.viewer/deviceAccessChannel")),
      m_selectedFilters(new SelectedFiltersModel(this))
{
    for (const FilterOption::Value option : FilterOption::all)
        m_filters.append(new DeviceFilter(*this, option));

    m_fromHost.on("updateServerList",
                  [this](const MessageReader &servers) { setServers(m_serverReader.read(servers), Change::Pushed); });
    m_fromHost.on("updateUnfilteredServerCount", [this](int count) {
        m_totalUnfilteredServers = count;
        m_preferences.setInt(totalKey, count);
        notifyListeners(Change::Pushed);
        emit changed();
    });
    m_fromHost.on("updateRecentServers", [this] { updateRecentServers(); });
    m_busy.on("isBusy", [this](bool isBusy) {
        m_isBusy = isBusy;
        emit changed();
    });
    connect(&account, &SignInModel::changed, this, &DeviceAccessModel::followAccount);
}

void DeviceAccessModel::listFilteredServers()
{
    requestServers(Change::Pushed);
}

void DeviceAccessModel::requestServers(Change change, Done done)
{
    const auto receive = [this, change, done = std::move(done)](const MethodReply &reply) {
        if (reply.isSuccess()) {
            setServers(m_serverReader.read(reply.reader()), change);
            updateRecentServers();
        } else {
            qWarning("Failed to connect: '%s'.", qPrintable(reply.errorMessage()));
        }
        if (done)
            done();
    };
    m_toHost.call(QLatin1StringView("listFilteredServers"), {}, this, receive);
}

void DeviceAccessModel::setServers(const QList<DeviceViewModel> &servers, Change change)
{
    m_servers = servers;
    sort();
    if (m_viewIsOpen && !servers.isEmpty())
        decideView();
    notifyListeners(change);
    updateFilterValues(FilterOption::Os);
    emit changed();
}

void DeviceAccessModel::sort()
{
    m_shown = m_servers;
    switch (m_sortOption) {
    case ListDisplayOptions::OnlineStatus:
        sortBy(m_shown, std::mem_fn(&DeviceViewModel::onlineStatus));
        break;
    case ListDisplayOptions::LastSeen:
        sortBy(m_shown, std::mem_fn(&DeviceViewModel::lastSeenEpoch));
        break;
    case ListDisplayOptions::LastConn:
        sortBy(m_shown, std::mem_fn(&DeviceViewModel::lastConnEpoch));
        break;
    case ListDisplayOptions::ConcurrentSessions:
        sortBy(m_shown, std::mem_fn(&DeviceViewModel::activeSessions));
        break;
    case ListDisplayOptions::Os:
        sortBy(m_shown, std::mem_fn(&DeviceViewModel::os));
        break;
    case ListDisplayOptions::Version:
        sortBy(m_shown, std::mem_fn(&DeviceViewModel::serverVersion));
        break;
    case ListDisplayOptions::Name:
    case ListDisplayOptions::Actions:
        // The host's own order.
        break;
    }
    if (!m_sortAscending)
        std::reverse(m_shown.begin(), m_shown.end());
}

void DeviceAccessModel::sortDevices(ListDisplayOptions::Value column, bool ascending)
{
    m_sortOption = column == ListDisplayOptions::Actions ? ListDisplayOptions::Name : column;
    m_sortAscending = ascending;
    sort();
    notifyListeners(Change::Sorted);
    emit changed();
}

void DeviceAccessModel::toggleSort(ListDisplayOptions::Value column)
{
    sortDevices(column, column != m_sortOption || !m_sortAscending);
}

void DeviceAccessModel::notifyListeners(Change change)
{
    for (DeviceAccessListener *listener : std::as_const(m_listeners))
        listener->deviceAccessModelChanged(*this, change);
}

void DeviceAccessModel::setViewOption(bool grid)
{
    m_isGridView = grid;
    m_viewIsOpen = false;
    m_preferences.setBool(gridViewKey, grid);
    emit changed();
}

void DeviceAccessModel::decideView()
{
    constexpr int mostInGrid = 100;
    const std::optional<bool> stored = m_preferences.getBool(gridViewKey);
    m_isGridView = stored.value_or(m_servers.size() <= mostInGrid);
    m_viewIsOpen = !stored && m_servers.isEmpty();
}

void DeviceAccessModel::setShowConcurrentSessions(bool show)
{
    if (m_showConcurrentSessions == show)
        return;
    m_showConcurrentSessions = show;
    emit changed();
}

void DeviceAccessModel::initDeviceList()
{
    decideView();
    for (DeviceAccessListener *listener : std::as_const(m_listeners))
        listener->initDeviceList();
    restoreFilters();
    m_totalUnfilteredServers = int(m_preferences.getInt(totalKey).value_or(m_totalUnfilteredServers));
    emit changed();

    if (isFiltered())
        sendFieldFilters();
    else
        listFilteredServers();
}

void DeviceAccessModel::restoreFilters()
{
    if (const std::optional<QStringList> names = m_preferences.getStringList(filterOptionsKey)) {
        m_selectedFilterOptions.clear();
        for (const QString &name : *names) {
            const std::optional<FilterOption::Value> option = enumNamed<FilterOption::Value>(name);
            if (option && *option != FilterOption::None && !m_selectedFilterOptions.contains(*option))
                m_selectedFilterOptions.append(*option);
        }
    }
    if (m_account.isKelSignedIn())
        m_selectedFilterOptions.removeAll(FilterOption::Status);

    for (const FilterOption::Value option : std::as_const(m_selectedFilterOptions)) {
        if (const auto applied = m_preferences.getStringList(appliedKey(option)))
            m_appliedFilters[option] = *applied;
        if (const auto editable = m_preferences.getStringList(editableKey(option)))
            m_editableFilters[option] = *editable;
    }
    emit filtersChanged();
}

bool DeviceAccessModel::isFiltered() const
{
    return std::any_of(m_appliedFilters.begin(), m_appliedFilters.end(),
                       [](const QStringList &values) { return !values.isEmpty(); });
}

void DeviceAccessModel::setFilters(FilterOption::Value option)
{
    if (m_selectedFilterOptions.removeAll(option) > 0) {
        updateAppliedFilters(option, {});
        saveEditableFilters(option, {});
    } else {
        m_selectedFilterOptions.append(option);
    }
    QStringList names;
    for (const FilterOption::Value selected : std::as_const(m_selectedFilterOptions))
        names.append(enumName(selected));
    m_preferences.setStringList(filterOptionsKey, names);
    emit filtersChanged();
}

void DeviceAccessModel::updateAppliedFilters(FilterOption::Value option, const QStringList &values, bool reset)
{
    for (const FilterOption::Value other : FilterOption::all) {
        if (reset && other != option)
            setApplied(other, {});
    }
    setApplied(option, values);
    sendFieldFilters();
    emit filtersChanged();
    emit changed();
}

void DeviceAccessModel::setApplied(FilterOption::Value option, const QStringList &values)
{
    m_appliedFilters[option] = values;
    store(m_preferences, appliedKey(option), values);
}

void DeviceAccessModel::saveEditableFilters(FilterOption::Value option, const QStringList &values)
{
    m_editableFilters[option] = values;
    store(m_preferences, editableKey(option), values);
    emit filtersChanged();
}

void DeviceAccessModel::sendFieldFilters()
{
    // A console knows no presence.
    if (m_account.isKelSignedIn())
        m_appliedFilters[FilterOption::Status].clear();
    QVariantList filters;
    for (const FilterOption::Value option : FilterOption::all)
        filters.append(QVariant(values(int(option), QVariant(m_appliedFilters[option]).toList())));
    m_toHost.call(QLatin1StringView("filterByFields"), filters);
    requestServers(Change::Filtered);
}

void DeviceAccessModel::selectScope(const QString &scopeId, const QString &groupId)
{
    m_toHost.call(QLatin1StringView("filterByScopeAndGroup"), values(scopeId, groupId));
    requestServers(Change::Filtered);
}

void DeviceAccessModel::selectFavorite(const QString &folderId)
{
    m_toHost.call(QLatin1StringView("filterByLabel"), folderId);
    requestServers(Change::Filtered);
}

// The values that the host offers for the systems, then for the versions.
void DeviceAccessModel::updateFilterValues(FilterOption::Value option)
{
    const auto receive = [this, option](const MethodReply &reply) {
        if (reply.isSuccess()) {
            QStringList texts;
            reply.reader().readList([&](MessageReader &item) {
                if (item.nextType() == ValueType::String)
                    texts.append(item.readString());
            });
            if (m_filterOptionValues[option] != texts) {
                m_filterOptionValues[option] = texts;
                emit filtersChanged();
            }
        } else {
            qWarning("Failed to get options for: '%s filter: %s'.", qPrintable(enumName(option)),
                     qPrintable(reply.errorMessage()));
        }
        if (option == FilterOption::Os)
            updateFilterValues(FilterOption::ServerVersion);
    };
    m_toHost.call(QLatin1StringView("getValuesForFilterOption"), int(option), this, receive);
}

void DeviceAccessModel::updateRecentServers()
{
    const int count = m_account.hasEnterpriseUxTeams() && FeatureFlags::hasInbound() ? 10 : 4;
    m_toHost.call(QLatin1StringView("listRecentServers"), count, this, [this](const MethodReply &reply) {
        if (reply.isSuccess())
            m_recentServers.push(m_recentReader.read(reply.reader()));
        else
            qWarning("Failed to get recent servers: '%s'.", qPrintable(reply.errorMessage()));
    });
}

void DeviceAccessModel::followAccount()
{
    const bool isEmpty = m_servers.isEmpty() && m_recentServers.count() == 0;
    if (m_account.isSignedIn() || m_account.isKelSignedIn() || isEmpty)
        return;
    m_servers.clear();
    m_shown.clear();
    m_recentServers.push({});
    notifyListeners(Change::Filtered);
    emit changed();
}

void DeviceAccessModel::setUserRecParam(const DeviceViewModel &device, const char *parameter, const QString &value,
                                        Done done)
{
    m_toHost.call(QLatin1StringView("setUserRecParam"), values(device.uuid(), QString::fromLatin1(parameter), value),
                  this, [done = std::move(done)](const MethodReply &reply) {
                      if (reply.isSuccess() && done)
                          done();
                  });
}

void DeviceAccessModel::renameServer(const DeviceViewModel &device, const QString &name)
{
    setUserRecParam(device, "FriendlyName", name, {});
    // Shown at once; the host's next list brings the name that it keeps.
    for (QList<DeviceViewModel> *list : {&m_servers, &m_shown}) {
        const auto found = std::find_if(list->cbegin(), list->cend(),
                                        [&](const DeviceViewModel &listed) { return listed.uuid() == device.uuid(); });
        if (found != list->cend())
            list->replace(found - list->cbegin(), found->renamed(name));
    }
    notifyListeners(Change::Pushed);
}

void DeviceAccessModel::removeServer(const DeviceViewModel &device)
{
    m_toHost.call(QLatin1StringView("deleteUserRec"), device.uuid(), this,
                  [this, uuid = device.uuid()](const MethodReply &reply) {
                      if (!reply.isSuccess())
                          qWarning("Failed to remove entry: '%s'.", qPrintable(reply.errorMessage()));
                      else if (reply.reader().readBool())
                          emit serverRemoved(uuid);
                  });
}

void DeviceAccessModel::addToFavorites(const DeviceViewModel &device, const QString &folderId)
{
    setUserRecParam(device, "Labels", folderId, [this, uuid = device.uuid()] { emit favoriteChanged(uuid); });
}

void DeviceAccessModel::removeFromFavorites(const DeviceViewModel &device)
{
    setUserRecParam(device, "Labels", {}, [this, uuid = device.uuid()] {
        requestServers(Change::Pushed, [this, uuid] { emit favoriteChanged(uuid); });
    });
}
