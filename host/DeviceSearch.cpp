/*
 * Looks for a text in the names and addresses of the book's devices and returns at most 48
 * records. Devices are collected in two lists in the book's order, better matches in the first,
 * which are joined at the end.
 */
#include "DeviceSearch.h"

#include "AddressBook.h"

namespace {
// Eight pages of results; who wants more types another letter.
constexpr qsizetype mostResults = 48;
} // namespace

DeviceSearch::DeviceSearch(BinaryMessenger &window, const AddressBook &book)
    : m_book(book), m_channel(window, QStringLiteral("com.ostrane.viewer/searchMenu"))
{
    m_channel.onOther([this](const MethodCall &call) {
        return call.is("listServers") ? QVariant(find(call.reader().readString())) : QVariant();
    });
}

QVariantList DeviceSearch::find(const QString &text) const
{
    QVariantList beginning;
    QVariantList containing;
    for (const Device &device : m_book.devices()) {
        // An address ranks here only if it matches whole; a part of it counts below. An empty text
        // begins every name, so it gives the book's first 48 devices.
        if (device.name.startsWith(text, Qt::CaseInsensitive) || device.host == text)
            beginning.append(device.record());
        else if (containing.size() < mostResults
                 && (device.name.contains(text, Qt::CaseInsensitive) || device.host.contains(text)))
            containing.append(device.record());
        if (beginning.size() >= mostResults)
            return beginning;
    }
    // With 40 devices in the first list and 20 in the second, 8 of the second fill up the 48.
    return beginning + containing.first(qMin(containing.size(), mostResults - beginning.size()));
}
