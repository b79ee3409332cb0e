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

    DeviceReader records;
    QList<DeviceViewModel> devices;
    QList<size_t> fingerprints;
    auto next = m_fingerprints.cbegin();
    reader.readList([&](MessageReader &item) {
        const auto last = next + std::min(mostGone, m_fingerprints.cend() - next);
        if (next != last) {
            MessageReader record = item;
            record.skip();
            const size_t fingerprint = fingerprintOf(record.since(item.position()));
            const auto known = std::find(next, last, fingerprint);
            if (known != last) {
                item = record;
                devices.append(m_devices.at(known - m_fingerprints.cbegin()));
                fingerprints.append(fingerprint);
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
    return devices;
}
