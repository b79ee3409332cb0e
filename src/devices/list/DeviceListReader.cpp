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
    // Of a record that has to be read every time.
    constexpr size_t none = 0;

    const size_t fingerprint = fingerprintOf(reader.rest());
    if (m_fingerprint != none && fingerprint == m_fingerprint)
        return m_devices;

    DeviceReader records;
    QList<DeviceViewModel> devices;
    QList<size_t> fingerprints;
    auto next = m_fingerprints.cbegin();
    reader.readList([&](MessageReader &item) {
        const auto last = next + std::min(mostGone, m_fingerprints.cend() - next);
        if (next != last) {
            MessageReader record = item;
            record.skip();
            const auto known = std::find(next, last, fingerprintOf(record.since(item.position())));
            if (known != last) {
                item = record;
                devices.append(m_devices.at(known - m_fingerprints.cbegin()));
                fingerprints.append(*known);
                next = known + 1;
                return;
            }
        }
        const qsizetype start = item.position();
        devices.append(records.read(item));
        fingerprints.append(records.isMovable() ? fingerprintOf(item.since(start)) : none);
    });
    m_devices = devices;
    m_fingerprints = fingerprints;
    m_fingerprint = fingerprints.contains(none) ? none : fingerprint;
    return devices;
}
