#pragma once

#include "Device.h"

#include <QCollator>
#include <QObject>
#include <QTimer>

#include <vector>

// The computers of the demo account, in the order in which they are shown.
class AddressBook : public QObject
{
    Q_OBJECT

public:
    // With more devices than the data file has, the rest is made up.
    explicit AddressBook(int deviceCount);

    const std::vector<Device> &devices() const { return m_devices; }
    const Device *find(const QString &uuid) const;
    const Device *findHost(const QString &host) const;

    // Changes one device, if it is there. The change is told once others that follow closely are in.
    template <typename Change> bool change(const QString &uuid, Change change)
    {
        const auto device = position(uuid);
        if (device == m_devices.end())
            return false;
        change(*device);
        device->changed();
        m_telling.start();
        return true;
    }
    bool remove(const QString &uuid);

    // Lets computers come and go now and then.
    void startLiving();

signals:
    void changed();

private:
    std::vector<Device>::iterator position(const QString &uuid);
    void sort();
    void live();

    std::vector<Device> m_devices;
    QCollator m_order;
    QTimer m_telling;
    QTimer m_life;
};
