/*
 * Holds the list of computers, sorted by name. The constructor reads them from a data file, cuts
 * the list short or fills it up to the wanted number, and sorts it. Later changes go through
 * change() and remove(), which alter the list at once but only start a timer; when that runs out,
 * the list is sorted again and changed() is emitted. live() uses the same path to switch computers
 * on and off at random.
 */
#include "AddressBook.h"

#include "host/data/TypedJson.h"

#include <QRandomGenerator>

#include <algorithm>

namespace {

constexpr int tellAfter = 800;
constexpr int lifeEvery = 15'000;

// More computers of the same kinds, in the same teams, each with a name and an address of its own.
Device madeUp(const Device &model, int number)
{
    static const QStringList kinds{QStringLiteral("Desk"),   QStringLiteral("Till"),    QStringLiteral("Kiosk"),
                                   QStringLiteral("Laptop"), QStringLiteral("Scanner"), QStringLiteral("Display")};
    Device device = model;
    device.uuid = QStringLiteral("made-up-%1").arg(number);
    device.name = QStringLiteral("%1 %2").arg(kinds[number % kinds.size()]).arg(number, 5, 10, QLatin1Char('0'));
    // Counts in steps of 250, so that no two numbers share an address: number 1000 ends in 100, 4
    // and 1, and number 1001 in 100, 4 and 2. By the lines above, number 1000 is also called
    // "Scanner 01000".
    device.host = QStringLiteral("10.%1.%2.%3").arg(100 + number / 62500).arg(number / 250 % 250).arg(number % 250 + 1);
    device.preview = 1 + number % 3;
    device.lastConnected = {};
    device.folder.clear();
    device.isOwn = false;
    device.monitors = 1;
    device.activeSessions = 0;
    device.changed();
    return device;
}

} // namespace

AddressBook::AddressBook(int deviceCount) : m_order(nameOrder())
{
    const QVariantList all = readData("devices").toList();
    m_devices.reserve(size_t(qMax(deviceCount, int(all.size()))));
    for (const QVariant &data : all.first(qMin<qsizetype>(deviceCount, all.size())))
        m_devices.emplace_back(data.toMap());
    // Numbers go on where the file ends, and the models are taken in turn: with 10 in the file and
    // 25 wanted, numbers 10 to 24 copy entries 0 to 9 and then 0 to 4. This needs at least one
    // entry in the file.
    for (int number = int(all.size()); number < deviceCount; ++number)
        m_devices.push_back(madeUp(m_devices[size_t(number % all.size())], number));
    sort();

    // Each start() begins the 800 ms anew, so changes that follow one another faster than that are
    // told with a single signal.
    m_telling.setSingleShot(true);
    m_telling.setInterval(tellAfter);
    connect(&m_telling, &QTimer::timeout, this, [this] {
        sort();
        emit changed();
    });
    connect(&m_life, &QTimer::timeout, this, &AddressBook::live);
}

const Device *AddressBook::find(const QString &uuid) const
{
    const auto found =
        std::find_if(m_devices.begin(), m_devices.end(), [&](const Device &device) { return device.uuid == uuid; });
    // Points into the vector, so it holds only until the next remove() or sort; the timer can
    // bring the latter whenever the event loop runs.
    return found == m_devices.end() ? nullptr : &*found;
}

const Device *AddressBook::findHost(const QString &host) const
{
    const auto found = std::find_if(m_devices.begin(), m_devices.end(), [&](const Device &device) {
        // The address has to match exactly, the name in any case. If several fit, the first in the
        // list wins.
        return device.host == host || device.name.compare(host, Qt::CaseInsensitive) == 0;
    });
    return found == m_devices.end() ? nullptr : &*found;
}

std::vector<Device>::iterator AddressBook::position(const QString &uuid)
{
    return std::find_if(m_devices.begin(), m_devices.end(), [&](const Device &device) { return device.uuid == uuid; });
}

bool AddressBook::remove(const QString &uuid)
{
    const auto device = position(uuid);
    // What belongs to a team is the team's.
    if (device == m_devices.end() || !device->scope.isEmpty())
        return false;
    m_devices.erase(device);
    m_telling.start();
    return true;
}

void AddressBook::sort()
{
    // The costly sort keys are made once for each device, not at each comparison. Only keys and
    // indices are sorted; the devices are then moved once, into their new order. Equal names keep
    // the order they had.
    std::vector<std::pair<QCollatorSortKey, size_t>> order;
    order.reserve(m_devices.size());
    for (size_t i = 0; i < m_devices.size(); ++i)
        order.emplace_back(m_order.sortKey(m_devices[i].name), i);
    std::stable_sort(order.begin(), order.end(), [](const auto &a, const auto &b) { return a.first < b.first; });
    std::vector<Device> sorted;
    sorted.reserve(m_devices.size());
    for (const auto &[key, i] : order)
        sorted.push_back(std::move(m_devices[i]));
    m_devices = std::move(sorted);
}

void AddressBook::startLiving()
{
    m_life.start(lifeEvery);
}

void AddressBook::live()
{
    // There is no index to draw from an empty list, and remove() can take the last device.
    if (m_devices.empty())
        return;
    const Device &chosen = m_devices[QRandomGenerator::global()->bounded(quint32(m_devices.size()))];
    // No other device is tried instead, so such a round passes without a change.
    if (chosen.isOwn || chosen.activeSessions > 0)
        return;
    change(chosen.uuid, [](Device &device) {
        device.presence = device.presence == u"online" ? QStringLiteral("offline") : QStringLiteral("online");
        device.presenceSince = QDateTime::currentDateTime();
    });
}
