#pragma once

#include "DeviceViewModel.h"

#include <QHash>
#include <QList>

// Reads device lists that come again and again with little changed: a record whose bytes are those of one in the last list
// isn't read again, and stays the same object.
class DeviceListReader
{
public:
    // All or nothing: throws a MessageError when one record is wrong.
    QList<DeviceViewModel> read(MessageReader reader);

private:
    // By a fingerprint of their bytes, which would take as much memory again.
    QHash<size_t, DeviceViewModel> m_known;
};
