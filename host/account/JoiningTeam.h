#pragma once

#include "Later.h"

#include "host/windows/Feature.h"

// Makes this computer one of the account's. A password with "refuse" in it can't be set.
class JoiningTeam : public Feature
{
    Q_OBJECT

public:
    explicit JoiningTeam(FeatureWindow &window);

    void start() override;

private:
    void finish();

    bool m_hasJoined;
    Later m_later;
    HostChannel m_channel;
};
