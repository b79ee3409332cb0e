#include "DeviceListReader.h"

#include "DeviceReader.h"

#include <QHashFunctions>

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
        MessageReader record = item;
        const size_t fingerprint = qHash(item.skipped(), QHashSeed::globalSeed());
        const auto last = next + std::min(mostGone, m_fingerprints.cend() - next);
        const auto known = std::find(next, last, fingerprint);
        if (known != last) {
            devices.append(m_devices.at(known - m_fingerprints.cbegin()));
            fingerprints.append(fingerprint);
            next = known + 1;
        } else {
            devices.append(records.read(record));
            fingerprints.append(records.isMovable() ? fingerprint : none);
        }
    });
    m_devices = devices;
    m_fingerprints = fingerprints;
    return devices;
}
