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

// A device's name from the first letter until the host has answered for the last one.
struct DeviceAccessModel::Renaming
{
    // As it was.
    DeviceViewModel device;
    // What the host was asked for last, and what it has agreed to.
    QString wanted = device.name();
    QString accepted = device.name();
    QStringList sent = {};
    int answersToCome = 0;
    bool isEmptied = false;
    bool hasEnded = false;

    bool isTakenBack() const { return wanted == device.name(); }
    // A list that names the device so was made before the host had the last name.
    bool isAbandoned(const QString &name) const { return name != wanted && sent.contains(name); }
};

DeviceAccessModel::DeviceAccessModel(BinaryMessenger &host, SignInModel &account, StorageManager &preferences,
                                     DeviceFilters &filters)
    : m_account(account), m_preferences(preferences), m_filters(filters),
      m_fromHost(host, QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative")),
      m_busy(host, QStringLiteral("com.ostrane.dazozev/isBusyChannel")),
      m_toHost(host, QStringLiteral("com.ostrane.viewer/deviceAccessChannel"))
{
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
    connect(&filters, &DeviceFilters::applied, this, &DeviceAccessModel::sendFieldFilters);
}

DeviceAccessModel::~DeviceAccessModel() = default;

void DeviceAccessModel::listFilteredServers()
{
    requestServers(Change::Pushed);
}

void DeviceAccessModel::requestServers(Change change, Done done)
{
    // Of several questions only the last one's answer is shown, and with it whatever the others were to bring.
    m_isFilterAwaited |= change == Change::Filtered;
    m_toHost.call(QLatin1StringView("listFilteredServers"), {}, this,
                  [this, question = ++m_lastQuestion, done = std::move(done)](const MethodReply &reply) {
                      if (question == m_lastQuestion)
                          receiveServers(reply);
                      if (done)
                          done();
                  });
}

void DeviceAccessModel::receiveServers(const MethodReply &reply)
{
    const bool isFilter = std::exchange(m_isFilterAwaited, false);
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
}

void DeviceAccessModel::setServers(const QList<DeviceViewModel> &servers, Change change)
{
    if (m_takenBack) {
        const qsizetype place = placeOf(m_takenBack->device.uuid(), servers);
        if (change == Change::Filtered || place < 0 || !m_takenBack->isAbandoned(servers.at(place).name()))
            m_takenBack.reset();
    }
    m_servers = servers;
    m_listing = Listing::Known;
    if (!m_filters.isFiltered() && !m_isOneScope && !m_isOneFolder)
        m_mostListed = int(servers.size());
    updateShown();
    if (m_viewIsOpen && !servers.isEmpty())
        decideView();
    // Whoever types a name stays on the page.
    notifyListeners(m_renaming ? Change::Pushed : change);
    m_filters.updateFilterValues();
    emit changed();
}

void DeviceAccessModel::forgetServers(Listing listing)
{
    m_servers.clear();
    m_takenBack.reset();
    m_listing = listing;
    updateShown();
    notifyListeners(m_renaming ? Change::Pushed : Change::Filtered);
    emit changed();
}

void DeviceAccessModel::updateShown()
{
    const QList<DeviceViewModel> before = m_shown;
    sort();
    if (m_renaming || m_takenBack)
        keepInPlace((m_renaming ? m_renaming : m_takenBack)->device.uuid(), before);
}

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
    m_takenBack.reset();
    updateShown();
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
    m_totalUnfilteredServers = int(m_preferences.getInt(totalKey).value_or(m_totalUnfilteredServers));
    decideView();
    for (DeviceAccessListener *listener : std::as_const(m_listeners))
        listener->initDeviceList();
    m_filters.restore();
    emit changed();

    // What was stored is no new question, so the list stays where people may have scrolled it by then.
    if (m_filters.isFiltered())
        m_toHost.call(QLatin1StringView("filterByFields"), m_filters.fields());
    listFilteredServers();
}

void DeviceAccessModel::sendFieldFilters()
{
    m_toHost.call(QLatin1StringView("filterByFields"), m_filters.fields());
    requestServers(Change::Filtered);
}

void DeviceAccessModel::selectScope(const QString &scopeId, const QString &groupId)
{
    m_isOneScope = !scopeId.isEmpty();
    m_toHost.call(QLatin1StringView("filterByScopeAndGroup"), values(scopeId, groupId));
    requestServers(Change::Filtered);
}

void DeviceAccessModel::selectFavorite(const QString &folderId)
{
    m_isOneFolder = !folderId.isEmpty();
    m_toHost.call(QLatin1StringView("filterByLabel"), folderId);
    requestServers(Change::Filtered);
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
    // Nothing that was on its way for the last account reaches the next one.
    ++m_lastQuestion;
    m_isFilterAwaited = false;
    m_mostListed = 0;
    endRenaming();
    m_recentServers.push({});
    forgetServers(Listing::Awaited);
}

void DeviceAccessModel::setUserRecParam(const DeviceViewModel &device, const char *parameter, const QString &value,
                                        std::function<void(bool accepted)> answered)
{
    m_toHost.call(QLatin1StringView("setUserRecParam"), values(device.uuid(), QString::fromLatin1(parameter), value),
                  this, [answered = std::move(answered)](const MethodReply &reply) { answered(reply.isSuccess()); });
}

QString DeviceAccessModel::renamedUuid() const
{
    return m_renaming ? m_renaming->device.uuid() : QString();
}

void DeviceAccessModel::beginRenaming(const DeviceViewModel &device)
{
    endRenaming();
    // It may have gone while its menu was open.
    if (device.uuid().isEmpty() || placeOf(device.uuid(), m_shown) < 0)
        return;
    m_renaming = std::make_shared<Renaming>(Renaming{device});
    emit renamedUuidChanged();
}

void DeviceAccessModel::renameTo(const QString &name)
{
    if (!m_renaming)
        return;
    // Nobody wants a device without a name. Whoever goes on typing gets to the next one.
    m_renaming->isEmptied = name.trimmed().isEmpty();
    if (!m_renaming->isEmptied)
        sendName(m_renaming, name);
}

void DeviceAccessModel::takeNameBack()
{
    if (m_renaming && m_renaming->wanted != m_renaming->device.name())
        sendName(m_renaming, m_renaming->device.name());
}

void DeviceAccessModel::endRenaming(const QString &uuid)
{
    if (uuid == renamedUuid())
        endRenaming();
}

void DeviceAccessModel::endRenaming()
{
    if (!m_renaming)
        return;
    if (m_renaming->isEmptied)
        takeNameBack();
    const std::shared_ptr<Renaming> ended = std::exchange(m_renaming, {});
    ended->hasEnded = true;
    m_takenBack = ended->isTakenBack() ? ended : nullptr;
    emit renamedUuidChanged();
    settle(*ended);
    // Now its row may go where it belongs, if it has a new name. Later, for the view that has lost the field may be changing its rows just now.
    const auto update = [this] {
        updateShown();
        notifyListeners(Change::Pushed);
        emit changed();
    };
    QMetaObject::invokeMethod(this, update, Qt::QueuedConnection);
}

void DeviceAccessModel::sendName(const std::shared_ptr<Renaming> &renaming, const QString &name)
{
    renaming->wanted = name;
    renaming->sent.append(name);
    ++renaming->answersToCome;
    // Shown at once; the host's next list brings the name that it keeps.
    showName(renaming->device.uuid(), name);
    setUserRecParam(renaming->device, "FriendlyName", name, [this, renaming, name](bool accepted) {
        --renaming->answersToCome;
        if (accepted)
            renaming->accepted = name;
        settle(*renaming);
    });
}

void DeviceAccessModel::showName(const QString &uuid, const QString &name)
{
    for (QList<DeviceViewModel> *list : {&m_servers, &m_shown}) {
        const qsizetype place = placeOf(uuid, *list);
        if (place >= 0)
            list->replace(place, list->at(place).renamed(name));
    }
    notifyListeners(Change::Pushed);
}

void DeviceAccessModel::settle(const Renaming &renaming)
{
    // Letters in between don't matter, nor does anybody want to hear of them while typing.
    if (!renaming.hasEnded || renaming.answersToCome > 0 || renaming.accepted == renaming.wanted)
        return;
    if (m_takenBack.get() == &renaming)
        m_takenBack.reset();
    showName(renaming.device.uuid(), renaming.accepted);
    emit changeRefused(renaming.accepted);
}

void DeviceAccessModel::removeServer(const DeviceViewModel &device)
{
    m_toHost.call(QLatin1StringView("deleteUserRec"), device.uuid(), this, [this, device](const MethodReply &reply) {
        if (!reply.isSuccess())
            qWarning("Failed to remove entry: '%s'.", qPrintable(reply.errorMessage()));
        if (reply.isSuccess() && reply.reader().readBool())
            emit serverRemoved(device.uuid());
        else
            emit changeRefused(device.name());
    });
}

void DeviceAccessModel::addToFavorites(const DeviceViewModel &device, const QString &folderId)
{
    setUserRecParam(device, "Labels", folderId, [this, device](bool accepted) {
        if (accepted)
            emit favoriteChanged(device.uuid());
        else
            emit changeRefused(device.name());
    });
}

void DeviceAccessModel::removeFromFavorites(const DeviceViewModel &device)
{
    setUserRecParam(device, "Labels", {}, [this, device](bool accepted) {
        if (accepted)
            requestServers(Change::Pushed, [this, device] { emit favoriteChanged(device.uuid()); });
        else
            emit changeRefused(device.name());
    });
}
