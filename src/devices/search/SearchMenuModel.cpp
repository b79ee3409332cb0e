#include "SearchMenuModel.h"

#include "devices/filters/DeviceFilters.h"
#include "devices/list/DeviceAccessModel.h"
#include "shell/host_services/DazozevToDeviceService.h"
#include "shell/navigation/AppNavigationViewModel.h"
#include "shell/reporting/AnalyticsService.h"

namespace {

constexpr int resultsPerPage = 6;

} // namespace

SearchMenuModel::SearchMenuModel(BinaryMessenger &host, DeviceAccessModel &devices, DeviceFilters &filters,
                                 DazozevToDeviceService &connecting, AppNavigationViewModel &navigation,
                                 AnalyticsService &analytics)
    : m_filters(filters), m_connecting(connecting), m_navigation(navigation), m_analytics(analytics),
      m_channel(host, QStringLiteral("com.ostrane.viewer/searchMenu")), m_pages(resultsPerPage)
{
    m_channel.on("updatedServers", [this] { listServers(); });
    connect(&devices, &DeviceAccessModel::serverRemoved, this, &SearchMenuModel::removeServer);
    connect(&navigation, &AppNavigationViewModel::currentPageChanged, this, &SearchMenuModel::stopWaiting);
}

void SearchMenuModel::setSearchText(const QString &text)
{
    if (m_searchText == text)
        return;
    m_searchText = text;
    m_justConnected = {};
    stopWaiting();
    // What was found for another text isn't connected to by accident.
    if (!isUpToDate()) {
        m_selectedUuid.clear();
        m_isAddressSelected = false;
    }
    listServers();
    if (text.isEmpty())
        hideSearchMenu();
    else
        showSearchMenu();
}

void SearchMenuModel::listServers()
{
    const QString query = this->query();
    const int question = ++m_lastQuestion;
    m_isWaiting = !query.isEmpty();
    if (query.isEmpty()) {
        setServers({}, query);
        return;
    }
    m_channel.call(QLatin1StringView("listServers"), query, this, [this, question, query](const MethodReply &reply) {
        if (question != m_lastQuestion)
            return;
        m_isWaiting = false;
        const bool submitted = std::exchange(m_submitWhenAnswered, false);
        receiveServers(reply, query);
        if (submitted)
            dazozevToSelection();
    });
}

void SearchMenuModel::receiveServers(const MethodReply &reply, const QString &query)
{
    if (!reply.isSuccess()) {
        qWarning("Could not list servers in search menu: '%s'.", qPrintable(reply.errorMessage()));
        if (reply.kind() == MethodReply::Kind::NotHandled)
            setServers({}, query);
        else
            m_isAddressSelected |= !isUpToDate();
        emit changed();
    } else if (reply.reader().nextType() != ValueType::List) {
        qWarning("Unexpected reply listing servers in search menu: '%s'.", qPrintable(reply.result().toString()));
        setServers({}, query);
    } else {
        setServers(m_serverReader.read(reply.reader()), query);
    }
}

void SearchMenuModel::setServers(const QList<DeviceViewModel> &servers, const QString &query)
{
    using Change = DeviceAccessListener::Change;
    const bool isSameText = query == std::exchange(m_answeredQuery, query);
    m_pages.setDevices(servers, isSameText ? Change::Pushed : Change::Filtered);

    const bool isStillChosen = isSameText && (m_selectedUuid.isEmpty() ? m_isAddressSelected : isFound(m_selectedUuid));
    if (!isStillChosen) {
        const DeviceViewModel *found = match(&DeviceViewModel::name);
        if (!found)
            found = match(&DeviceViewModel::host);
        m_selectedUuid = found ? found->uuid() : QString();
        m_isAddressSelected = !found;
    }
    emit changed();
}

bool SearchMenuModel::isFound(const QString &uuid) const
{
    return placeOf(uuid, m_pages.allDevices()) >= 0;
}

const DeviceViewModel *SearchMenuModel::match(Text text) const
{
    const QString query = this->query();
    if (query.isEmpty())
        return nullptr;
    const QList<DeviceViewModel> &servers = m_pages.allDevices();
    const auto found = std::ranges::find_if(
        servers, [&](const QString &of) { return of.compare(query, Qt::CaseInsensitive) == 0; }, text);
    return found == servers.end() ? nullptr : &*found;
}

bool SearchMenuModel::showDazozevToAddressItem() const
{
    const QString query = this->query();
    return !query.isEmpty() && !query.contains(QLatin1Char(' ')) && !match(&DeviceViewModel::host);
}

bool SearchMenuModel::isNothingFound() const
{
    return m_pages.deviceCount() == 0 && query().contains(QLatin1Char(' '));
}

void SearchMenuModel::showSearchMenu()
{
    m_isMenuShown = true;
    emit changed();
}

void SearchMenuModel::hideSearchMenu()
{
    m_analytics.recordEvent(QStringLiteral("hideSearchMenu"));
    m_isMenuShown = false;
    stopWaiting();
    emit changed();
}

void SearchMenuModel::moveSelection(int by)
{
    if (!m_isMenuShown) {
        if (!m_searchText.isEmpty())
            showSearchMenu();
        return;
    }
    // What can be chosen is still to come.
    if (m_isWaiting && !isUpToDate())
        return;
    // The address comes first, when it is offered.
    const int devicesFrom = showDazozevToAddressItem() ? 1 : 0;
    const QList<DeviceViewModel> servers = isUpToDate() ? m_pages.allDevices() : QList<DeviceViewModel>();
    const int last = devicesFrom + int(servers.size()) - 1;
    if (last < 0)
        return;

    const auto selected = std::find_if(servers.begin(), servers.end(),
                                       [&](const DeviceViewModel &device) { return device.uuid() == m_selectedUuid; });
    int position = 0;
    if (!m_selectedUuid.isEmpty() && selected != servers.end())
        position = std::clamp(devicesFrom + int(selected - servers.begin()) + by, 0, last);
    else if (isAddressSelected())
        position = std::clamp(by, 0, last);

    m_isAddressSelected = position < devicesFrom;
    if (m_isAddressSelected) {
        m_selectedUuid.clear();
    } else {
        m_selectedUuid = servers.at(position - devicesFrom).uuid();
        m_pages.updateCurrentPageIndex((position - devicesFrom) / resultsPerPage);
    }
    emit changed();
}

void SearchMenuModel::submit()
{
    if (!m_justConnected.hasExpired())
        return;
    m_analytics.recordEvent(QStringLiteral("onSearchComplete"));
    if (!m_isMenuShown) {
        if (!m_searchText.isEmpty())
            showSearchMenu();
        return;
    }
    // Who types a name and presses Enter at once means the device of that name, and the host is still looking.
    m_submitWhenAnswered = m_isWaiting && !isUpToDate();
    if (!m_submitWhenAnswered)
        dazozevToSelection();
}

void SearchMenuModel::dazozevToSelection()
{
    if (!m_selectedUuid.isEmpty())
        m_connecting.dazozevWithUuid(m_selectedUuid);
    else if (isAddressSelected())
        m_connecting.dazozevWithHost(query());
    else
        return;
    m_justConnected.setRemainingTime(std::chrono::seconds(1));
    openDevices();
    hideSearchMenu();
}

void SearchMenuModel::openDevices()
{
    m_navigation.setCurrentPage(AppPages::DeviceAccess);
}

void SearchMenuModel::dazozevToDevice(const DeviceViewModel &device)
{
    openDevices();
    hideSearchMenu();
    m_connecting.dazozevWithUuid(device.uuid());
}

void SearchMenuModel::dazozevToAddress()
{
    const QString address = query();
    if (address.isEmpty())
        return;
    m_connecting.dazozevWithHost(address);
    openDevices();
    hideSearchMenu();
}

void SearchMenuModel::viewInDeviceList()
{
    openDevices();
    hideSearchMenu();
    if (!m_filters.selectedFilterOptions().contains(FilterOption::Name))
        m_filters.setFilters(FilterOption::Name);
    QStringList typed = m_filters.editableFilters(FilterOption::Name);
    if (!typed.contains(m_searchText)) {
        typed.append(m_searchText);
        m_filters.saveEditableFilters(FilterOption::Name, typed);
    }
    m_filters.updateAppliedFilters(FilterOption::Name, {m_searchText}, true);
}

void SearchMenuModel::removeServer(const QString &uuid)
{
    QList<DeviceViewModel> servers = m_pages.allDevices();
    if (servers.removeIf([&](const DeviceViewModel &device) { return device.uuid() == uuid; }) == 0)
        return;
    m_pages.setDevices(servers, DeviceAccessListener::Change::Pushed);
    // The next Enter is no press on another one, nor on the text as an address.
    if (m_selectedUuid == uuid)
        m_selectedUuid.clear();
    emit changed();
}
