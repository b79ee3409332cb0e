#pragma once

#include <QVariantMap>

// Devices as the host sends them.
inline QVariantMap deviceMap(const QString &uuid, const QString &name, const QVariantMap &more = {})
{
    QVariantMap map = {{"uuid", uuid}, {"name", name}};
    map.insert(more);
    return map;
}

// An address book of any size, with every text that a real one has.
inline QVariantList deviceMaps(int count)
{
    static const QStringList systems = {"Windows 11 Pro", "macOS 14.2", "Ubuntu 22.04 LTS", "Windows Server 2022"};
    static const QStringList states = {"online", "offline", "online", "unknown"};
    QVariantList devices;
    for (int i = 0; i < count; ++i) {
        // Neighbours in the list differ in everything that it can be sorted by.
        const int mixed = int(i * 7919LL % 10007);
        devices.append(deviceMap(QStringLiteral("6f1a2b3c-%1-4d5e-8f90").arg(i, 8, 10, QLatin1Char('0')),
                                 QStringLiteral("office-pc-%1").arg(i),
                                 {{"onlineStatus", states.at(mixed % 4)},
                                  {"lastSeen", QStringLiteral("%1 minutes ago").arg(mixed % 60)},
                                  {"lastSeenEpoch", 133480000000000000LL + mixed},
                                  {"lastConn", QStringLiteral("%1 days ago").arg(mixed % 30)},
                                  {"lastConnEpoch", 133470000000000000LL + mixed},
                                  {"host", QStringLiteral("10.0.%1.%2").arg(i / 250).arg(i % 250)},
                                  {"os", systems.at(mixed / 4 % 4)},
                                  {"serverVersion", QStringLiteral("7.%1.0").arg(mixed % 9)},
                                  {"deviceName", QStringLiteral("OFFICE-PC-%1").arg(i)},
                                  {"hostedremoteaccess_browser_deviceDetails", "{}"},
                                  {"notInTeam", mixed % 3 == 0},
                                  {"teamName", QStringLiteral("Team %1").arg(mixed % 12)},
                                  {"selectedPreview", QString::number(mixed % 4)},
                                  {"activeSessions", mixed % 5}}));
    }
    return devices;
}
