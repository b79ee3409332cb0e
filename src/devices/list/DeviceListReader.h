#pragma once

#include "DeviceViewModel.h"

#include <QByteArray>
#include <QList>

// Reads device lists that come again and again with little changed: a record that is as it was isn't read again, and
// stays the same object.
class DeviceListReader
{
public:
    // All or nothing: throws a MessageError when one record is wrong.
    QList<DeviceViewModel> read(MessageReader reader);

private:
    struct Extent
    {
        qsizetype start = 0;
        // 0 for a record that has to be read every time.
        qsizetype size = 0;
    };

    // The last list. It can be known by its bytes when all its records can.
    QByteArray m_message;
    bool m_isMovable = false;
    QList<Extent> m_extents;
    QList<DeviceViewModel> m_devices;
};
