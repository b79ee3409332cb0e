#pragma once

#include "platform/link/MethodChannel.h"

// The folders of favourites, as the account keeps them.
class Folders
{
public:
    explicit Folders(BinaryMessenger &window);

    void send();

private:
    struct Folder
    {
        QString id;
        QString name;
        QString parent;
    };

    QVariant answer(const MethodCall &call);
    // In the order in which they are shown.
    QVariantList children(const QString &parent) const;
    void sendBelow(const QString &parent);
    void remove(const QString &id);

    QList<Folder> m_folders;
    int m_created = 0;
    MethodChannel m_channel;
};
