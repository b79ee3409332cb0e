#pragma once

#include "Later.h"

#include "host/windows/Feature.h"

class People;
class Server;

// Makes this computer one of the account's, which others can reach. A password with "refuse" in it can't be set.
class JoiningTeam : public Feature
{
    Q_OBJECT

public:
    JoiningTeam(FeatureWindow &window, Server &server, People &people);

    void start() override;

private:
    void finish();

    Server &m_server;
    People &m_people;
    bool m_hasJoined;
    Later m_later;
    HostChannel m_channel;
};
