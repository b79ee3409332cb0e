#pragma once

#include "platform/link/MethodChannel.h"

#include <QSet>

class AddressBook;

// The organisations and teams, each with the number of its computers.
class Scopes
{
public:
    Scopes(BinaryMessenger &window, const AddressBook &book);

    void send();
    // A scope and all below it; none for the empty id.
    QSet<QString> withDescendants(const QString &id) const;

private:
    const AddressBook &m_book;
    QVariantList m_scopes;
    MethodChannel m_channel;
};
