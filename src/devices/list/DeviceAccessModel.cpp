/*
 * Keeps the device list that the host sends and hands it, sorted, to the listeners. Lists arrive
 * as pushes or as replies to requestServers(), and both pass through setServers(): m_servers holds
 * the host's order, updateShown() derives m_shown from it, and then the listeners are told.
 * Filtering is the host's work: narrow() sends a filter, and a request for the list follows.
 * Questions for lists are bound to context objects, so replacing or resetting one drops the reply
 * on its way. A row being renamed is held in place until m_renaming lets it go.
 */
#include "DeviceAccessModel.h"

#include "account/SignInModel.h"
#include "devices/filters/DeviceFilters.h"
#include "platform/storage/StorageManager.h"
#include "shell/base/FeatureFlags.h"

#include <QScopeGuard>

namespace {

const QString gridViewKey = QStringLiteral("serverUiGridView");
const QString totalKey = QStringLiteral("serverUiListTotalUnfilteredServers");

} // namespace

DeviceAccessModel::DeviceAccessModel(BinaryMessenger &host, SignInModel &account, StorageManager &preferences,
                                     DeviceFilters &filters)
    : m_host(host), m_account(account), m_preferences(preferences), m_filters(filters),
      m_fromHost(host, QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative")),
      m_busy(host, QStringLiteral("com.ostrane.dazozev/isBusyChannel")),
      m_toHost(host, QStringLiteral("com.ostrane.viewer/deviceAccessChannel")), m_renaming(host)
{
    m_fromHost.on("updateServerList",
                  [this](const MessageReader &servers) { setServers(m_serverReader.read(servers), Change::Pushed); });
    m_fromHost.on("updateUnfilteredServerCount", [this](int count) {
        m_totalUnfilteredServers = count;
        // Stored for the next initDeviceList(), which wants a count before the host has sent one.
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
    connect(&account, &SignInModel::signedOut, this, &DeviceAccessModel::forgetAccount);
    connect(&filters, &DeviceFilters::applied, this, &DeviceAccessModel::sendFieldFilters);
    connect(&m_renaming, &DeviceRenaming::named, this, &DeviceAccessModel::showName);
    connect(&m_renaming, &DeviceRenaming::ended, this, [this] {
        // Now its row may go where it belongs, if it has a new name.
        updateShown();
        notifyListeners(Change::Pushed);
        emit changed();
    });
}

void DeviceAccessModel::listFilteredServers()
{
    requestServers(Change::Pushed);
}

void DeviceAccessModel::requestServers(Change change)
{
    // Of several questions only the last one's answer is shown, and with it whatever the others were to bring.
    m_isFilterAwaited |= change == Change::Filtered;
    // Destroying the earlier context drops its reply. If that was for a filter and this is a plain
    // refresh, the flag above stays set, so this answer still counts as Filtered.
    m_question = std::make_unique<QObject>();
    m_toHost.call(QLatin1StringView("listFilteredServers"), {}, m_question.get(),
                  [this](const MethodReply &reply) { receiveServers(reply); });
}

void DeviceAccessModel::receiveServers(const MethodReply &reply)
{
    const bool isFilter = std::exchange(m_isFilterAwaited, false);
    // Runs on every way out before dismiss(): a failed reply, or one whose reading throws. A
    // refused plain refresh leaves the devices already listed.
    auto refuse = qScopeGuard([&] {
        // The devices of another filter would be mistaken for those of this one.
        if (isFilter || m_servers.isEmpty())
            forgetServers(Listing::Refused);
    });
    if (!reply.isSuccess()) {
        qWarning("Failed to connect: '%s'.", qPrintable(reply.errorMessage()));
        return;
    }
    const QList<DeviceViewModel> servers = m_serverReader.read(reply.reader());
    refuse.dismiss();
    setServers(servers, isFilter ? Change::Filtered : Change::Pushed);
    updateRecentServers();
    // Signalled only now that the new list is in place. exchange() empties m_takenOut first, so
    // slots can add to it.
    for (const QString &uuid : std::exchange(m_takenOut, {}))
        emit favoriteChanged(uuid);
}

void DeviceAccessModel::setServers(const QList<DeviceViewModel> &servers, Change change)
{
    m_renaming.follow(servers);
    if (change == Change::Filtered)
        m_renaming.letGo();
    m_servers = servers;
    m_listing = Listing::Known;
    // Only a list that nothing narrows tells how many devices there are.
    if (!m_filters.isFiltered() && !m_isOneScope && !m_isOneFolder)
        m_mostListed = int(servers.size());
    updateShown();
    if (m_viewIsOpen && !servers.isEmpty())
        decideView();
    // Whoever types a name stays on the page.
    notifyListeners(m_renaming.isActive() ? Change::Pushed : change);
    m_filters.updateFilterValues();
    emit changed();
}

void DeviceAccessModel::forgetServers(Listing listing)
{
    m_servers.clear();
    m_renaming.letGo();
    m_listing = listing;
    updateShown();
    // Asked after letGo(), which need not end a renaming: whoever is still typing gets a push,
    // others start again at the first page.
    notifyListeners(m_renaming.isActive() ? Change::Pushed : Change::Filtered);
    emit changed();
}

void DeviceAccessModel::updateShown()
{
    // sort() overwrites m_shown, and the old places are needed to hold a row.
    const QList<DeviceViewModel> before = m_shown;
    sort();
    if (const QString uuid = m_renaming.uuidInPlace(); !uuid.isEmpty())
        keepInPlace(uuid, before);
}

// Puts the renamed device back where it stood: with B at 1 in A, B, C and a new order A, C, B, it
// is taken out and inserted at 1 again. If the new list lacks it, the old entry stands in. A place
// beyond the end of a shorter list becomes its end.
void DeviceAccessModel::keepInPlace(const QString &uuid, const QList<DeviceViewModel> &before)
{
    const qsizetype place = placeOf(uuid, before);
    const qsizetype found = placeOf(uuid, m_shown);
    if (place < 0)
        return;
    const DeviceViewModel device = found < 0 ? before.at(place) : m_shown.at(found);
    // The host may list it twice. There is one field for its name.
    m_shown.removeIf([&](const DeviceViewModel &listed) { return listed.uuid() == uuid; });
    m_shown.insert(std::min(place, m_shown.size()), device);
}

void DeviceAccessModel::sort()
{
    // Starts from the host's order each time, so earlier sorts leave no trace. Equal devices keep
    // that order, and the reversal below turns it round as well: A, B, C with 0, 2, 0 sessions
    // give A, C, B ascending and B, C, A descending.
    m_shown = m_servers;
    switch (m_sortOption) {
    case ListDisplayOptions::OnlineStatus:
        std::ranges::stable_sort(m_shown, {}, &DeviceViewModel::onlineStatus);
        break;
    case ListDisplayOptions::LastSeen:
        std::ranges::stable_sort(m_shown, {}, &DeviceViewModel::lastSeenEpoch);
        break;
    case ListDisplayOptions::LastConn:
        std::ranges::stable_sort(m_shown, {}, &DeviceViewModel::lastConnEpoch);
        break;
    case ListDisplayOptions::ConcurrentSessions:
        std::ranges::stable_sort(m_shown, {}, &DeviceViewModel::activeSessions);
        break;
    case ListDisplayOptions::Os:
        std::ranges::stable_sort(m_shown, {}, &DeviceViewModel::os);
        break;
    case ListDisplayOptions::Version:
        std::ranges::stable_sort(m_shown, {}, &DeviceViewModel::serverVersion);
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
    m_renaming.letGo();
    updateShown();
    notifyListeners(Change::Sorted);
    emit changed();
}

void DeviceAccessModel::toggleSort(ListDisplayOptions::Value column)
{
    // A new column starts ascending; the same one again turns the order round.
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
    // The user has chosen, so later lists no longer decide.
    m_viewIsOpen = false;
    m_preferences.setBool(gridViewKey, grid);
    emit changed();
}

void DeviceAccessModel::decideView()
{
    constexpr int mostInGrid = 100;
    const std::optional<bool> stored = m_preferences.getBool(gridViewKey);
    // With nothing stored, 100 devices open as a grid and 101 do not. With none yet, the grid is
    // provisional, and setServers() decides again.
    m_isGridView = stored.value_or(unfilteredCount() <= mostInGrid);
    m_viewIsOpen = !stored && unfilteredCount() == 0;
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
    // The stored count comes first, as decideView() and the listeners choose by the number of
    // devices.
    m_totalUnfilteredServers = int(m_preferences.getInt(totalKey).value_or(m_totalUnfilteredServers));
    decideView();
    for (DeviceAccessListener *listener : std::as_const(m_listeners))
        listener->initDeviceList();
    m_filters.restore();
    emit changed();

    // What was stored is no new question, so the list stays where people may have scrolled it by then.
    if (m_filters.isFiltered())
        narrow(QLatin1StringView("filterByFields"), m_filters.fields());
    // Goes after the filters, so that the host lists by them.
    listFilteredServers();
}

// When the host refuses, it goes on listing the devices of the last filter, and people would take them for those that they
// asked for.
void DeviceAccessModel::narrow(QLatin1StringView filter, const QVariant &by)
{
    // One context for each filter name: a newer call replaces the older one of the same filter,
    // whose refusal no longer matters, and leaves those of the other filters standing.
    std::unique_ptr<QObject> &attempt = m_filterings[filter];
    attempt = std::make_unique<QObject>();
    m_toHost.call(filter, by, attempt.get(), [this](const MethodReply &reply) {
        if (reply.kind() != MethodReply::Kind::Error)
            return;
        // The list asked for along with a refused filter would still be that of the last one, so
        // its answer is dropped.
        m_question.reset();
        m_isFilterAwaited = false;
        forgetServers(Listing::Refused);
    });
}

void DeviceAccessModel::sendFieldFilters()
{
    narrow(QLatin1StringView("filterByFields"), m_filters.fields());
    requestServers(Change::Filtered);
}

void DeviceAccessModel::selectScope(const QString &scopeId, const QString &groupId)
{
    // Remembered for setServers(), which must not take a narrowed list for the full number.
    m_isOneScope = !scopeId.isEmpty();
    narrow(QLatin1StringView("filterByScopeAndGroup"), values(scopeId, groupId));
    requestServers(Change::Filtered);
}

void DeviceAccessModel::selectFavorite(const QString &folderId)
{
    m_isOneFolder = !folderId.isEmpty();
    narrow(QLatin1StringView("filterByLabel"), folderId);
    requestServers(Change::Filtered);
}

void DeviceAccessModel::updateRecentServers()
{
    const int count = m_account.hasEnterpriseUxTeams() && FeatureFlags::hasInbound() ? 10 : 4;
    // A newer question replaces the older one. A failure leaves the recent devices as they were.
    m_recentQuestion = std::make_unique<QObject>();
    m_toHost.call(QLatin1StringView("listRecentServers"), count, m_recentQuestion.get(),
                  [this](const MethodReply &reply) {
                      if (reply.isSuccess())
                          m_recentServers.push(m_recentReader.read(reply.reader()));
                      else
                          qWarning("Failed to get recent servers: '%s'.", qPrintable(reply.errorMessage()));
                  });
}

void DeviceAccessModel::followAccount()
{
    // The account can change again while nobody is signed in; empty lists need no second clearing.
    const bool isEmpty = m_servers.isEmpty() && m_recentServers.count() == 0;
    if (!m_account.isSignedIn() && !m_account.isKelSignedIn() && !isEmpty)
        forgetLists();
}

void DeviceAccessModel::forgetLists()
{
    // Nothing that is on its way for the last account reaches the next one.
    m_question.reset();
    m_recentQuestion.reset();
    m_filterings.clear();
    m_isFilterAwaited = false;
    m_takenOut.clear();
    m_mostListed = 0;
    // Ended outright before the list is cleared: a renaming still active could make updateShown()
    // keep its row, and with it a device of the old account.
    m_renaming.end();
    m_recentServers.push({});
    forgetServers(Listing::Awaited);
}

void DeviceAccessModel::forgetAccount()
{
    forgetLists();
    m_totalUnfilteredServers = 0;
    m_preferences.remove(totalKey);
    // The host would go on filtering for whoever comes next.
    m_isOneScope = false;
    m_isOneFolder = false;
    // Forgotten before fields() is read, so that the host gets the cleared filters.
    m_filters.forget();
    m_toHost.call(QLatin1StringView("filterByFields"), m_filters.fields());
    m_toHost.call(QLatin1StringView("filterByScopeAndGroup"), values(QString(), QString()));
    m_toHost.call(QLatin1StringView("filterByLabel"), QString());
}

void DeviceAccessModel::beginRenaming(const DeviceViewModel &device)
{
    // It may have gone while its menu was open.
    if (!device.uuid().isEmpty() && placeOf(device.uuid(), m_shown) >= 0)
        m_renaming.begin(device);
}

void DeviceAccessModel::showName(const QString &uuid, const QString &name)
{
    // m_shown shows the name at once, m_servers keeps it through the next sort. Nothing is sorted
    // here: the row may move when the renaming has ended.
    for (QList<DeviceViewModel> *list : {&m_servers, &m_shown}) {
        const qsizetype place = placeOf(uuid, *list);
        if (place >= 0)
            list->replace(place, list->at(place).renamed(name));
    }
    notifyListeners(Change::Pushed);
}

void DeviceAccessModel::removeServer(const DeviceViewModel &device)
{
    // The reply has three outcomes: a failure is logged, true is announced as a removal, and false
    // goes to m_host as a refusal. The lists are not touched here.
    m_toHost.order(QLatin1StringView("deleteUserRec"), device.uuid(), device.name(), this,
                   [this, device](const MethodReply &reply) {
                       if (!reply.isSuccess())
                           qWarning("Failed to remove entry: '%s'.", qPrintable(reply.errorMessage()));
                       else if (reply.reader().readBool())
                           emit serverRemoved(device.uuid());
                       else
                           m_host.orderRefused(device.name(), {});
                   });
}

void DeviceAccessModel::setFolder(const DeviceViewModel &device, const QString &folderId, std::function<void()> done)
{
    // done runs only on success. removeFromFavorites() passes an empty folder to take the device
    // out.
    m_toHost.order(QLatin1StringView("setUserRecParam"), values(device.uuid(), QStringLiteral("Labels"), folderId),
                   device.name(), this, [done = std::move(done)](const MethodReply &reply) {
                       if (reply.isSuccess())
                           done();
                   });
}

void DeviceAccessModel::addToFavorites(const DeviceViewModel &device, const QString &folderId)
{
    setFolder(device, folderId, [this, device] { emit favoriteChanged(device.uuid()); });
}

void DeviceAccessModel::removeFromFavorites(const DeviceViewModel &device)
{
    setFolder(device, {}, [this, device] {
        // Signalled by receiveServers() once a new list is in. If that question fails or is
        // replaced, the uuid waits for the next reply that succeeds.
        m_takenOut.append(device.uuid());
        requestServers(Change::Pushed);
    });
}
