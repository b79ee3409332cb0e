#pragma once

#include "DeviceFilter.h"

#include "platform/link/MethodChannel.h"

class AddressBook;
class Scopes;

// The main window's device list: filters it as the window asks and sends it again when it has changed.
class DeviceAccess
{
public:
    DeviceAccess(BinaryMessenger &window, AddressBook &book, const Scopes &scopes);

    void sendDevices();

private:
    QVariant answer(const MethodCall &call);
    QVariantList filtered() const;
    QVariantList recent(int count) const;
    QVariantList values(int field) const;
    void setParameter(const QString &uuid, const QString &parameter, const QString &value);

    AddressBook &m_book;
    const Scopes &m_scopes;
    DeviceFilter m_filter;
    MethodChannel m_requests;
    MethodChannel m_push;
    MethodChannel m_busy;
};
