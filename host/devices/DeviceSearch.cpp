/*
 * Looks through the address book for each search and gives back at most 48 records. A change of
 * the account or the book sends a mere notice, without results.
 */
#include "DeviceSearch.h"

#include "host/account/Account.h"

namespace {
// Eight pages of results; who wants more types another letter.
constexpr qsizetype mostResults = 48;
} // namespace

DeviceSearch::DeviceSearch(FeatureWindow &window, const Account &account)
    : Feature(window), m_account(account), m_channel(window.link, QStringLiteral("com.ostrane.viewer/searchMenu"))
{
    m_channel.on("listServers", [this](const QString &text) { return find(text); });
    connect(&account, &Account::changed, this, &DeviceSearch::start);
    connect(&window.host.book, &AddressBook::changed, this, &DeviceSearch::start);
}

void DeviceSearch::start()
{
    // The window asks again when it shows results.
    if (m_account.isSignedIn())
        m_channel.call(QLatin1StringView("updatedServers"));
}

QVariantList DeviceSearch::find(const QString &text) const
{
    if (!m_account.hasDevices())
        return {};
    QVariantList beginning;
    QVariantList containing;
    for (const Device &device : window().host.book.devices()) {
        // An empty text begins every name, so it gives the first 48 devices. A host counts here
        // only when it's typed in full.
        if (device.name.startsWith(text, Qt::CaseInsensitive) || device.host == text)
            beginning.append(device.record());
        else if (containing.size() < mostResults
                 && (device.name.contains(text, Qt::CaseInsensitive) || device.host.contains(text)))
            containing.append(device.record());
        if (beginning.size() >= mostResults)
            return beginning;
    }
    // With 40 that begin and 20 that contain, 8 of the latter fill up the 48; qMin keeps first()
    // within the list.
    return beginning + containing.first(qMin(containing.size(), mostResults - beginning.size()));
}
