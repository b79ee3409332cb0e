#pragma once

#include "host/windows/Feature.h"

class Account;

// The folders of favourites, as the account keeps them.
class Folders : public Feature
{
    Q_OBJECT

public:
    Folders(FeatureWindow &window, const Account &account);

    void start() override;

private:
    struct Folder
    {
        QString id;
        QString name;
        QString parent;
    };

    // In the order in which they are shown.
    QVariantList children(const QString &parent) const;
    void sendBelow(const QString &parent);
    // Both throw a MessageError, which refuses what was asked for.
    Folder &find(const QString &id);
    void expectFree(const QString &name, const QString &parent, const QString &id) const;
    void remove(const QString &id);

    const Account &m_account;
    QList<Folder> m_folders;
    int m_created = 0;
    HostChannel m_channel;
};
