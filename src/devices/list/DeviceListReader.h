#pragma once

#include "DeviceViewModel.h"

#include <QList>

// Reads device lists that come again and again with little changed: a record that is as it was isn't read again, and
// stays the same object.
class DeviceListReader
{
public:
    // All or nothing: throws a MessageError when one record is wrong, or when more follows the list.
    QList<DeviceViewModel> read(MessageReader reader);

private:
    // What the bytes of a record are known by. The bytes themselves, with every picture, would take as much memory again.
    struct Record
    {
        size_t fingerprint;
        // 0 for one that has to be read every time.
        qsizetype size;
    };

    // The last list.
    QList<DeviceViewModel> m_devices;
    QList<Record> m_records;
};
