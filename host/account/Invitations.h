#pragma once

#include "Later.h"

#include "host/windows/Feature.h"

#include <QSet>

class Account;

// Invites people to the account's teams. An address that begins with "bounce" can't be reached at the first attempt.
class Invitations : public Feature
{
    Q_OBJECT

public:
    Invitations(FeatureWindow &window, const Account &account);

    void start() override;

private:
    void send();

    const Account &m_account;
    QStringList m_emails;
    QStringList m_failed;
    QSet<QString> m_tried;
    Later m_later;
    HostChannel m_requests;
    HostChannel m_push;
};
