#pragma once

#include "host/devices/Device.h"
#include "host/windows/Feature.h"

// What there is to know of the session.
class SessionFacts : public Feature
{
    Q_OBJECT

public:
    SessionFacts(FeatureWindow &window, const Device &device);

    void show() { m_channel.call(QLatin1StringView("sessionInfoShow")); }

private:
    HostChannel m_channel;
};
