#pragma once

class DeviceAccessModel;

// The presentations of the device list: each shows the same devices its own way.
class DeviceAccessListener
{
public:
    enum class Change {
        // The host's doing: what is open on a row stays there.
        Pushed,
        // The user asked for another order.
        Sorted,
        // The user asked for other devices, from the first page on.
        Filtered,
    };

    virtual void deviceAccessModelChanged(const DeviceAccessModel &model, Change change) = 0;
    // The devices are being opened: time to restore preferences.
    virtual void initDeviceList() = 0;

protected:
    ~DeviceAccessListener() = default;
};
