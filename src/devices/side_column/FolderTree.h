#pragma once

#include <QHash>
#include <QString>
#include <QStringList>

// The folders of favourites, as they stand in one another. A copy is cheap, and stays as it was.
class FolderTree
{
public:
    struct Folder
    {
        QString title;
        QString parent;
        // In the order in which they are shown.
        QStringList children;
    };

    FolderTree() { clear(); }

    // The empty id is that of the root, which holds the top folders. Null when there is none.
    const Folder *find(const QString &id) const;
    QStringList children(const QString &id) const;
    // It itself, or further up.
    bool isWithin(const QString &id, const QString &outer) const;
    // Wherever they are, those at the top first.
    QStringList search(const QString &title) const;

    void clear();
    // Last in its parent. One that is there already only gets the title.
    void add(const QString &parent, const QString &id, const QString &title);
    void setTitle(const QString &id, const QString &title);
    // A folder's content as the host keeps it. Those that are left out go with all that they hold.
    void setChildren(const QString &parent, const QList<std::pair<QString, QString>> &children);
    // With all that it holds.
    void remove(const QString &id);

private:
    QHash<QString, Folder> m_folders;
};
