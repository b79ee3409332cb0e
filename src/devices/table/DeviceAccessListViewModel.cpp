/*
 * Turns the stored preferences, the device model and the account into a paged table with chosen
 * columns. One list says which columns are chosen, the other in which order all of them stand. A
 * change to either list, the devices or the account ends in updateColumns, which rebuilds both
 * column models. What the user changes is also written to the preferences, while the devices reach
 * the pages separately, through the listener call.
 */
#include "DeviceAccessListViewModel.h"

#include "account/SignInModel.h"
#include "devices/list/DeviceAccessModel.h"
#include "platform/storage/StorageManager.h"
#include "shell/base/EnumName.h"

namespace {

constexpr int defaultPerPage = 15;
constexpr int mostPerPage = 100;

const QString perPageKey = QStringLiteral("serverUiListDevicesPerPage");
const QString optionsKey = QStringLiteral("serverUiListOptions");
const QString orderKey = QStringLiteral("serverUiListOptionsOrder");

using Columns = QList<ListDisplayOptions::Value>;

Columns allColumns()
{
    return Columns(std::begin(ListDisplayOptions::all), std::end(ListDisplayOptions::all));
}

// Nothing stored means all columns, while a stored empty list stays empty. Names that match no
// column are skipped and repeats are dropped, so a column appears at most once, in the order of
// the stored names.
Columns storedColumns(const StorageManager &preferences, const QString &key)
{
    const std::optional<QStringList> names = preferences.getStringList(key);
    if (!names)
        return allColumns();
    Columns columns;
    for (const QString &name : *names) {
        const auto column = enumNamed<ListDisplayOptions::Value>(name);
        if (column && !columns.contains(*column))
            columns.append(*column);
    }
    return columns;
}

QStringList names(const Columns &columns)
{
    QStringList names;
    for (const ListDisplayOptions::Value column : columns)
        names.append(enumName(column));
    return names;
}

} // namespace

DeviceAccessListViewModel::DeviceAccessListViewModel(DeviceAccessModel &devices, SignInModel &account,
                                                     StorageManager &preferences)
    : m_devices(devices), m_account(account), m_preferences(preferences), m_pages(defaultPerPage),
      m_listOptions(allColumns()), m_listOptionsOrder(allColumns())
{
    // Until the table has measured itself.
    m_pages.setAlwaysCounted(true);
    // Now, or the table would share out its room among columns that nobody wants to see.
    restoreColumns();
    devices.addDeviceAccessListener(this);
    connect(&devices, &DeviceAccessModel::changed, this, &DeviceAccessListViewModel::updateColumns);
    connect(&account, &SignInModel::changed, this, &DeviceAccessListViewModel::updateColumns);
}

void DeviceAccessListViewModel::initDeviceList()
{
    // Clamped before it is narrowed to int: a stored 0 becomes 1, and a number too large for int
    // becomes the largest one.
    m_pages.setPageSize(int(std::clamp<qint64>(m_preferences.getInt(perPageKey).value_or(defaultPerPage), 1,
                                               std::numeric_limits<int>::max())));
    restoreColumns();
    emit changed();
}

void DeviceAccessListViewModel::restoreColumns()
{
    m_listOptions = storedColumns(m_preferences, optionsKey);
    if (!m_listOptions.contains(ListDisplayOptions::Name))
        m_listOptions.append(ListDisplayOptions::Name);
    m_listOptionsOrder = storedColumns(m_preferences, orderKey);
    // Whoever stored it may have known fewer.
    for (const ListDisplayOptions::Value column : ListDisplayOptions::all) {
        if (!m_listOptionsOrder.contains(column))
            m_listOptionsOrder.append(column);
    }
    updateColumns();
}

void DeviceAccessListViewModel::deviceAccessModelChanged(const DeviceAccessModel &model, Change change)
{
    m_pages.setDevices(model.getServers(), change);
}

void DeviceAccessListViewModel::setDevicesPerPage(qint64 count)
{
    // No more rows than there are devices, and no more than 100: with 40 devices a wish for 60
    // gives 40, with 250 devices a wish for 120 gives 100, and with none it is 1. What the pages
    // took is stored, not what was asked for.
    const int most = std::clamp(m_devices.totalUnfilteredServers(), 1, mostPerPage);
    m_pages.setPageSize(int(std::clamp<qint64>(count, 1, most)));
    m_preferences.setInt(perPageKey, devicesPerPage());
    emit changed();
}

bool DeviceAccessListViewModel::isOffered(ListDisplayOptions::Value column) const
{
    if (column == ListDisplayOptions::ConcurrentSessions)
        return m_devices.showConcurrentSessions();
    // A console knows no presence.
    return column != ListDisplayOptions::OnlineStatus || !m_account.isKelSignedIn();
}

void DeviceAccessListViewModel::updateColumns()
{
    QList<ListColumn> shown;
    QList<ListColumn> choice;
    for (const ListDisplayOptions::Value column : std::as_const(m_listOptionsOrder)) {
        // The entry goes to the table before its copy for the menu is changed below, so the name
        // can stand in the table and yet not be offered in the menu.
        const ListColumn entry{column, m_listOptions.contains(column), isOffered(column)};
        if (entry.isSelected && entry.isOffered)
            shown.append(entry);
        choice.append(entry);
        // The name is always there, and first.
        if (column == ListDisplayOptions::Name)
            choice.last().isOffered = false;
    }
    m_columns.setColumns(shown);
    m_columnChoice.setColumns(choice);
}

void DeviceAccessListViewModel::setSelectedOptions(ListDisplayOptions::Value column)
{
    // Nothing removed means that it was hidden, so it is added. Its place at the end does not
    // matter to the table, which takes its order from the other list.
    if (m_listOptions.removeAll(column) == 0)
        m_listOptions.append(column);
    storeOptions();
    updateColumns();
}

void DeviceAccessListViewModel::updateOptionsOrder(int oldIndex, int newIndex)
{
    const int last = int(m_listOptionsOrder.size()) - 1;
    if (oldIndex < 0 || oldIndex > last)
        return;
    // Taking the column out moves those behind it one place forward, so a target to the right is
    // lowered by one. Moving 2 to 5 lands at 4, just before the column that stood at 5; moving 5
    // to 2 lands at 2. A drop at 0 counts as 1, and one past the end becomes the last place.
    int target = std::max(newIndex, 1);
    if (oldIndex < target)
        --target;
    m_listOptionsOrder.move(oldIndex, std::min(target, last));
    storeOrder();
    updateColumns();
}

void DeviceAccessListViewModel::resetOptions()
{
    m_listOptions = allColumns();
    m_listOptionsOrder = allColumns();
    storeOptions();
    storeOrder();
    updateColumns();
}

void DeviceAccessListViewModel::storeOptions()
{
    m_preferences.setStringList(optionsKey, names(m_listOptions));
}

void DeviceAccessListViewModel::storeOrder()
{
    m_preferences.setStringList(orderKey, names(m_listOptionsOrder));
}

// The session count is written in plain digits without grouping. The actions are buttons, so their
// text is empty.
QString DeviceAccessListViewModel::cellText(const DeviceViewModel &device, ListDisplayOptions::Value column)
{
    switch (column) {
    case ListDisplayOptions::Name:
        return device.name();
    case ListDisplayOptions::OnlineStatus:
        return device.onlineStatus();
    case ListDisplayOptions::LastSeen:
        return device.lastSeen();
    case ListDisplayOptions::LastConn:
        return device.lastConn();
    case ListDisplayOptions::ConcurrentSessions:
        return QString::number(device.activeSessions());
    case ListDisplayOptions::Os:
        return device.os();
    case ListDisplayOptions::Version:
        return device.serverVersion();
    case ListDisplayOptions::Actions:
        break;
    }
    return {};
}
