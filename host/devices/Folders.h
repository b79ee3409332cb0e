#pragma once

#include "host/windows/Feature.h"

// The folders of favourites, as the account keeps them.
class Folders : public Feature
{
    Q_OBJECT

public:
    explicit Folders(FeatureWindow &window);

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

    QList<Folder> m_folders;
    int m_created = 0;
    HostChannel m_channel;
};
