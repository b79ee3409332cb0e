#pragma once

#include "host/windows/Feature.h"

class Account;

// Finds computers by a part of their name or address for the search field, those that begin with it first.
class DeviceSearch : public Feature
{
    Q_OBJECT

public:
    DeviceSearch(FeatureWindow &window, const Account &account);

    void start() override;

private:
    QVariantList find(const QString &text) const;

    const Account &m_account;
    HostChannel m_channel;
};
