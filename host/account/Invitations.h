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
    void forget();

    const Account &m_account;
    // Who is still to be invited, by request. Each request gets its answer, also when nobody waits for it any more.
    QList<QStringList> m_batches;
    QStringList m_failed;
    QSet<QString> m_tried;
    Later m_later;
    HostChannel m_requests;
    HostChannel m_push;
};
