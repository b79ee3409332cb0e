#pragma once

#include "host/windows/Feature.h"

// Which ways there are: from this computer to others, and from others to this one.
class ComputerAccess : public Feature
{
    Q_OBJECT

public:
    explicit ComputerAccess(FeatureWindow &window)
        : Feature(window), m_outbound(window.link, QStringLiteral("com.ostrane.dazozev/obConns")),
          m_inbound(window.link, QStringLiteral("com.ostrane.dazozev/ibConns"))
    {
    }

    void start() override
    {
        m_outbound.call(QLatin1StringView("paramChanged"), true);
        m_inbound.call(QLatin1StringView("paramChanged"), options().inbound);
    }

private:
    HostChannel m_outbound;
    HostChannel m_inbound;
};
