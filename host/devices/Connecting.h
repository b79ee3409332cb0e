#pragma once

#include "host/windows/Feature.h"

// What the main window asks when a person wants to reach another computer.
class Connecting : public Feature
{
    Q_OBJECT

public:
    explicit Connecting(FeatureWindow &window);

    void refuseOwnComputer() { m_notices.call(QLatin1StringView("showSelfDazozevionError")); }

signals:
    void deviceWanted(const QString &uuid);
    void addressWanted(const QString &address, const QString &name);

private:
    HostChannel m_requests;
    HostChannel m_notices;
};
