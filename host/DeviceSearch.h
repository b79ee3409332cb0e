#pragma once

#include "platform/link/MethodChannel.h"

class AddressBook;

// Finds computers by a part of their name or address for the search field, those that begin with it first.
class DeviceSearch
{
public:
    DeviceSearch(BinaryMessenger &window, const AddressBook &book);

    // The window asks again when it shows results.
    void sendChanged() { m_channel.call(QLatin1StringView("updatedServers")); }

private:
    QVariantList find(const QString &text) const;

    const AddressBook &m_book;
    MethodChannel m_channel;
};
