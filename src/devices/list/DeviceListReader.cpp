#include "DeviceListReader.h"

#include "DeviceReader.h"

QList<DeviceViewModel> DeviceListReader::read(MessageReader reader)
{
    // How many records may have gone between two that are still there.
    constexpr qsizetype mostGone = 16;
    // A list with that many pictures isn't kept twice.
    constexpr qsizetype mostKept = 32 * 1024 * 1024;

    if (m_isMovable && reader.skipIfNext(m_message))
        return m_devices;

    MessageReader whole = reader;
    const qsizetype start = reader.position();
    DeviceReader records;
    QList<DeviceViewModel> devices;
    QList<Extent> extents;
    qsizetype next = 0;
    reader.readList([&](MessageReader &item) {
        const qsizetype itemStart = item.position();
        const qsizetype last = std::min(next + mostGone, m_extents.size());
        for (qsizetype i = next; i < last; ++i) {
            const Extent &known = m_extents.at(i);
            if (known.size > 0 && item.skipIfNext(QByteArrayView(m_message).sliced(known.start, known.size))) {
                devices.append(m_devices.at(i));
                extents.append({itemStart - start, known.size});
                next = i + 1;
                return;
            }
        }
        devices.append(records.read(item));
        extents.append({itemStart - start, records.isMovable() ? item.position() - itemStart : 0});
    });

    const qsizetype size = reader.position() - start;
    if (size <= mostKept) {
        m_message = whole.readRaw(size).toByteArray();
        m_extents = extents;
        m_devices = devices;
        m_isMovable = std::all_of(extents.begin(), extents.end(), [](const Extent &extent) { return extent.size > 0; });
    } else {
        *this = {};
    }
    return devices;
}
