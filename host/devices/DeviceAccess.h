#pragma once

#include "DeviceFilter.h"

#include "host/windows/Feature.h"

class Account;
class Scopes;

// The main window's device list: filters it as the window asks and sends it again when it has changed.
class DeviceAccess : public Feature
{
    Q_OBJECT

public:
    DeviceAccess(FeatureWindow &window, const Account &account, const Scopes &scopes);

    void start() override;

private:
    QVariantList filtered() const;
    QVariantList recent(int count) const;
    QVariantList values(int field) const;
    void setParameter(const QString &uuid, const QString &parameter, const QString &value);

    AddressBook &m_book;
    const Account &m_account;
    DeviceFilter m_filter;
    HostChannel m_requests;
    HostChannel m_push;
    HostChannel m_busy;
};
