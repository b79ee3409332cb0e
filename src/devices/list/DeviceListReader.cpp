#include "DeviceListReader.h"

#include "DeviceReader.h"

#include <QHashFunctions>

static size_t fingerprintOf(QByteArrayView record)
{
    return qHash(record, QHashSeed::globalSeed());
}

QList<DeviceViewModel> DeviceListReader::read(MessageReader reader)
{
    // How many records may have gone between two that are still there.
    constexpr qsizetype mostGone = 16;

    DeviceReader unknown;
    QList<DeviceViewModel> devices;
    QList<Record> records;
    devices.reserve(m_devices.size());
    records.reserve(m_records.size());
    auto next = m_records.cbegin();
    const auto keep = [&](QList<Record>::const_iterator known) {
        devices.append(m_devices.at(known - m_records.cbegin()));
        records.append(*known);
        next = known + 1;
    };
    reader.readList([&](MessageReader &item) {
        // Mostly it's the one that came next in the last list too. Its bytes tell where it ends.
        const QByteArrayView rest = item.rest();
        if (next != m_records.cend() && next->size > 0 && next->size <= rest.size()
            && fingerprintOf(rest.first(next->size)) == next->fingerprint) {
            item.readRaw(next->size);
            return keep(next);
        }
        const qsizetype start = item.position();
        const DeviceViewModel device = unknown.read(item);
        const QByteArrayView bytes = item.since(start);
        const Record record{fingerprintOf(bytes), unknown.isMovable() ? bytes.size() : 0};
        const auto last = next + std::min(mostGone, m_records.cend() - next);
        const auto known = std::find_if(next, last, [&](const Record &one) {
            return one.size > 0 && one.size == record.size && one.fingerprint == record.fingerprint;
        });
        if (known != last)
            return keep(known);
        devices.append(device);
        records.append(record);
    });
    reader.expectEnd();
    m_devices = devices;
    m_records = records;
    return devices;
}
