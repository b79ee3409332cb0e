#include "DeviceListReader.h"

QList<DeviceViewModel> DeviceListReader::read(MessageReader reader)
{
    QList<DeviceViewModel> devices;
    QHash<size_t, DeviceViewModel> known;
    devices.reserve(m_known.size());
    known.reserve(m_known.size());
    reader.readList([&](MessageReader &item) {
        MessageReader record = item;
        item.skip();
        const size_t fingerprint = qHash(item.since(record.position()), QHashSeed::globalSeed());
        const auto same = m_known.constFind(fingerprint);
        devices.append(same == m_known.constEnd() ? DeviceViewModel::fromMap(record) : *same);
        known.insert(fingerprint, devices.constLast());
    });
    m_known = known;
    return devices;
}
