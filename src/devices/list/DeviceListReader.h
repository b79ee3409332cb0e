#pragma once

#include "DeviceViewModel.h"

#include <QList>

// Reads device lists that come again and again with little changed: a record that is as it was isn't read again, and
// stays the same object.
class DeviceListReader
{
public:
    // All or nothing: throws a MessageError when one record is wrong.
    QList<DeviceViewModel> read(MessageReader reader);

private:
    // The last list, and what the bytes of its records are known by. The bytes themselves, with every picture, would take
    // as much memory again.
    QList<DeviceViewModel> m_devices;
    QList<size_t> m_fingerprints;
    // And all of them together: the host often answers with what it has just pushed.
    size_t m_fingerprint = 0;
};
