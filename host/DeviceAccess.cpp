/*
 * Serves the window's device list from the address book. Requests go through answer(), which
 * either reads from the book, changes it or adjusts m_filter. The filter stays set between calls
 * and decides what filtered() returns, both when the window asks and when sendDevices() pushes the
 * list.
 */
#include "DeviceAccess.h"

#include "AddressBook.h"
#include "Scopes.h"

#include "platform/messages/MessageError.h"

#include <algorithm>

DeviceAccess::DeviceAccess(BinaryMessenger &window, AddressBook &book, const Scopes &scopes)
    : m_book(book), m_scopes(scopes), m_requests(window, QStringLiteral("com.ostrane.viewer/deviceAccessChannel")),
      m_push(window, QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative")),
      m_busy(window, QStringLiteral("com.ostrane.dazozev/isBusyChannel"))
{
    m_requests.onOther([this](const MethodCall &call) { return answer(call); });
}

QVariant DeviceAccess::answer(const MethodCall &call)
{
    if (call.is("listFilteredServers"))
        return filtered();
    if (call.is("listRecentServers"))
        return recent(call.reader().readInt32());
    if (call.is("getValuesForFilterOption"))
        return values(call.reader().readInt32());
    if (call.is("deleteUserRec"))
        return m_book.remove(call.reader().readString());

    // The requests above read their argument as one typed value; those below take it whole, as a
    // list or a single text. Setting a filter returns nothing: its effect shows when the filtered
    // list is next asked for or sent.
    const QVariant argument = call.argument();
    const QStringList texts = argument.toStringList();
    if (call.is("filterByFields"))
        m_filter.setFields(argument.toList());
    else if (call.is("filterByScopeAndGroup"))
        m_filter.setScopes(m_scopes.withDescendants(texts.value(0)), texts.value(1));
    else if (call.is("filterByLabel"))
        m_filter.setFolder(argument.toString());
    else if (call.is("setUserRecParam"))
        setParameter(texts.value(0), texts.value(1), texts.value(2));
    else
        throw MessageError(QStringLiteral("The host doesn't know %1").arg(call.method()));
    return {};
}

// The count covers the whole book, while the list holds only what passes the filter. The recent
// devices are merely announced, since the window says how many it wants when it asks for them. The
// busy sign is cleared last, after the lists have gone out.
void DeviceAccess::sendDevices()
{
    m_push.call(QLatin1StringView("updateUnfilteredServerCount"), int(m_book.devices().size()));
    m_push.call(QLatin1StringView("updateServerList"), filtered());
    m_push.call(QLatin1StringView("updateRecentServers"));
    m_busy.call(QLatin1StringView("isBusy"), false);
}

QVariantList DeviceAccess::filtered() const
{
    QVariantList records;
    for (const Device &device : m_book.devices()) {
        if (m_filter.matches(device))
            records.append(device.record());
    }
    return records;
}

QVariantList DeviceAccess::recent(int count) const
{
    // Pointers save copying the devices for sorting. They hold only as long as the book doesn't
    // change, so the records are made before returning.
    std::vector<const Device *> connected;
    for (const Device &device : m_book.devices()) {
        // Devices that were never connected have no valid time and stay out, even if fewer than
        // `count` remain.
        if (device.lastConnected.isValid())
            connected.push_back(&device);
    }
    // The latest connection comes first, so that cutting the list off at `count` drops the oldest
    // ones. A count of 0 or less gives an empty list.
    std::sort(connected.begin(), connected.end(),
              [](const Device *a, const Device *b) { return a->lastConnected > b->lastConnected; });
    QVariantList records;
    for (const Device *device : connected) {
        if (records.size() >= count)
            break;
        records.append(device->record());
    }
    return records;
}

QVariantList DeviceAccess::values(int field) const
{
    // Many devices can share a value, and the window gets it once. A set has no order of its own,
    // hence the sorting afterwards.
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
    // Checked before the book is touched, so an unknown parameter changes nothing.
    if (!isName && parameter != u"Labels")
        throw MessageError(QStringLiteral("A device has no %1").arg(parameter));
    // The choice yields a reference to one of the two members, and the assignment writes to that
    // one. The change goes through the book rather than to a device directly.
    m_book.change(uuid, [&](Device &device) { (isName ? device.name : device.folder) = value; });
}
