#include "DeviceListReader.h"

#include "DeviceReader.h"

#include <QHashFunctions>

static size_t fingerprintOf(QByteArrayView record)
{
    return qHash(record, QHashSeed::globalSeed());
}

QList<DeviceViewModel> DeviceListReader::read(MessageReader reader)
{
    DeviceReader unknown;
    QList<DeviceViewModel> devices;
    QList<Record> records;
    devices.reserve(m_devices.size());
    records.reserve(m_records.size());
    // The one that followed in the last list.
    qsizetype next = 0;
    const auto keep = [&](qsizetype known) {
        devices.append(m_devices.at(known));
        records.append(m_records.at(known));
        next = known + 1;
    };
    // Where each stood, for when one has come or gone.
    QHash<size_t, qsizetype> places;
    const auto placeOf = [&](const Record &record) {
        if (places.isEmpty()) {
            places.reserve(m_records.size());
            for (qsizetype i = 0; i < m_records.size(); ++i)
                places.insert(m_records.at(i).fingerprint, i);
        }
        const qsizetype place = places.value(record.fingerprint, -1);
        return record.size > 0 && place >= 0 && m_records.at(place).size == record.size ? place : -1;
    };

    reader.readList([&](MessageReader &item) {
        const bool isLater = next < m_records.size();
        const QByteArrayView rest = item.rest();
        // Its bytes tell where it ends.
        const qsizetype size = isLater ? m_records.at(next).size : 0;
        if (size > 0 && size <= rest.size() && fingerprintOf(rest.first(size)) == m_records.at(next).fingerprint) {
            item.readRaw(size);
            return keep(next);
        }

        const DeviceViewModel device = unknown.read(item);
        const QByteArrayView bytes = rest.first(rest.size() - item.rest().size());
        const Record record{fingerprintOf(bytes), unknown.isMovable() ? bytes.size() : 0};
        const auto uuid = DeviceViewModel::Uuid;
        if (isLater && device.utf8(uuid) == m_devices.at(next).utf8(uuid)) {
            // Only its values are others.
            ++next;
        } else if (!m_records.isEmpty()) {
            const qsizetype place = placeOf(record);
            if (place >= 0)
                return keep(place);
        }
        devices.append(device);
        records.append(record);
    });
    reader.expectEnd();
    m_devices = devices;
    m_records = records;
    return devices;
}
