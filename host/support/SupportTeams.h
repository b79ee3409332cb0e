#pragma once

#include "host/account/Account.h"

// The teams that may help people through the companion app.
class SupportTeams : public Feature
{
    Q_OBJECT

public:
    SupportTeams(FeatureWindow &window, Account &account);

    void start() override { tellTeams(); }

signals:
    // Somebody is to be helped.
    void codeWanted();

private:
    void tellTeams();

    Account &m_account;
    HostChannel m_channel;
};
