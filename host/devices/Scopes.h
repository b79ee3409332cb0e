#pragma once

#include "host/windows/Feature.h"

#include <QSet>

class Account;

// The organisations and teams, each with the number of its computers.
class Scopes : public Feature
{
    Q_OBJECT

public:
    Scopes(FeatureWindow &window, const Account &account);

    void start() override;
    // A scope and all below it; none for the empty id.
    QSet<QString> withDescendants(const QString &id) const;

private:
    const Account &m_account;
    QVariantList m_scopes;
    HostChannel m_channel;
};
