/*
 * Serves the window's device list in two ways: it answers requests for the filtered devices, the
 * recent ones and the values to filter by, and it pushes fresh lists when the account or the
 * address book reports a change. Requests that set a filter just store it; the new list goes out
 * when the window next asks or when start() runs again. Renaming and removing go through the
 * address book, to whose signal start() is connected.
 */
#include "DeviceAccess.h"

#include "Scopes.h"

#include "host/account/Account.h"
#include "platform/messages/MessageError.h"

#include <algorithm>

DeviceAccess::DeviceAccess(FeatureWindow &window, const Account &account, const Scopes &scopes)
    : Feature(window), m_book(window.host.book), m_account(account),
      m_requests(window.link, QStringLiteral("com.ostrane.viewer/deviceAccessChannel")),
      m_push(window.link, QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative")),
      m_busy(window.link, QStringLiteral("com.ostrane.dazozev/isBusyChannel"))
{
    m_requests.on("listFilteredServers", [this] { return filtered(); });
    m_requests.on("listRecentServers", [this](int count) { return recent(count); });
    m_requests.on("getValuesForFilterOption", [this](int field) { return values(field); });
    m_requests.on("deleteUserRec", [this](const QString &uuid) { return m_book.remove(uuid); });
    m_requests.on("setUserRecParam", [this](const QString &uuid, const QString &parameter, const QString &value) {
        setParameter(uuid, parameter, value);
    });
    m_requests.on("filterByFields", [this](const QVariant &fields) { m_filter.setFields(fields.toList()); });
    // The scopes are captured by reference and so must outlive these handlers.
    m_requests.on("filterByScopeAndGroup", [this, &scopes](const QString &scope, const QString &group) {
        m_filter.setScopes(scopes.withDescendants(scope), group);
    });
    m_requests.on("filterByLabel", [this](const QString &folder) { m_filter.setFolder(folder); });
    connect(&account, &Account::changed, this, &DeviceAccess::start);
    connect(&m_book, &AddressBook::changed, this, &DeviceAccess::start);
}

void DeviceAccess::start()
{
    if (!m_account.isSignedIn())
        return;
    // Without devices, 0 and an empty list still go out, so that a list shown earlier is emptied.
    m_push.call(QLatin1StringView("updateUnfilteredServerCount"),
                m_account.hasDevices() ? int(m_book.devices().size()) : 0);
    m_push.call(QLatin1StringView("updateServerList"), filtered());
    m_push.call(QLatin1StringView("updateRecentServers"));
    m_busy.call(QLatin1StringView("isBusy"), false);
}

QVariantList DeviceAccess::filtered() const
{
    QVariantList records;
    if (!m_account.hasDevices())
        return records;
    for (const Device &device : m_book.devices()) {
        if (m_filter.matches(device))
            records.append(device.record());
    }
    return records;
}

QVariantList DeviceAccess::recent(int count) const
{
    // Pointers spare copies of whole devices. They hold as long as the book stays as it is, and
    // nothing in this method changes it.
    std::vector<const Device *> connected;
    if (!m_account.hasDevices())
        return {};
    for (const Device &device : m_book.devices()) {
        if (device.lastConnected.isValid())
            connected.push_back(&device);
    }
    std::sort(connected.begin(), connected.end(),
              [](const Device *a, const Device *b) { return a->lastConnected > b->lastConnected; });
    QVariantList records;
    for (const Device *device : connected) {
        // Checked before adding, so a count of 0 or less gives an empty list.
        if (records.size() >= count)
            break;
        records.append(device->record());
    }
    return records;
}

QVariantList DeviceAccess::values(int field) const
{
    // The set leaves each value once. The whole book is asked, not the filtered part, so choices
    // don't vanish while a filter is set.
    QSet<QString> found;
    for (const Device &device : m_book.devices())
        found.insert(DeviceFilter::value(device, field));
    QStringList sorted(found.begin(), found.end());
    std::sort(sorted.begin(), sorted.end(), nameOrder());
    return QVariant(sorted).toList();
}

void DeviceAccess::setParameter(const QString &uuid, const QString &parameter, const QString &value)
{
    const bool isName = parameter == u"FriendlyName";
    if (!isName && parameter != u"Labels")
        throw MessageError(QStringLiteral("A device has no %1").arg(parameter));
    // Both branches are the device's own strings, so the assignment goes into the device. The
    // folder holds the id that Folders::remove() compares.
    m_book.change(uuid, [&](Device &device) { (isName ? device.name : device.folder) = value; });
}
