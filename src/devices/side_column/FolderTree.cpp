#include "FolderTree.h"

const FolderTree::Folder *FolderTree::find(const QString &id) const
{
    const auto folder = m_folders.constFind(id);
    return folder == m_folders.constEnd() ? nullptr : &*folder;
}

QStringList FolderTree::children(const QString &id) const
{
    const Folder *folder = find(id);
    return folder ? folder->children : QStringList();
}

bool FolderTree::isWithin(const QString &id, const QString &outer) const
{
    QString above = id;
    while (above != outer && !above.isEmpty())
        above = m_folders.value(above).parent;
    return above == outer;
}

QStringList FolderTree::search(const QString &title) const
{
    const QString wanted = title.toLower();
    QStringList found;
    QStringList left = children({});
    for (qsizetype i = 0; i < left.size(); ++i) {
        const Folder &folder = *find(left.at(i));
        if (folder.title.toLower().contains(wanted))
            found.append(left.at(i));
        left.append(folder.children);
    }
    return found;
}

void FolderTree::clear()
{
    m_folders = {{QString(), {}}};
}

void FolderTree::add(const QString &parent, const QString &id, const QString &title)
{
    if (!m_folders.contains(id)) {
        m_folders.insert(id, {title, parent, {}});
        m_folders[parent].children.append(id);
    } else {
        setTitle(id, title);
    }
}

void FolderTree::setTitle(const QString &id, const QString &title)
{
    if (const auto folder = m_folders.find(id); folder != m_folders.end())
        folder->title = title;
}

void FolderTree::setChildren(const QString &parent, const QList<std::pair<QString, QString>> &children)
{
    if (!m_folders.contains(parent))
        return;
    QStringList gone = m_folders.value(parent).children;
    QStringList kept;
    for (const auto &[id, title] : children) {
        // It can't hold itself, nor what it stands in.
        if (kept.contains(id) || isWithin(parent, id))
            continue;
        if (!gone.removeOne(id) && m_folders.contains(id))
            m_folders[m_folders.value(id).parent].children.removeOne(id);
        if (m_folders.contains(id))
            m_folders[id].parent = parent;
        else
            m_folders.insert(id, {title, parent, {}});
        kept.append(id);
    }
    for (const QString &id : std::as_const(gone))
        remove(id);
    m_folders[parent].children = kept;
}

void FolderTree::remove(const QString &id)
{
    if (id.isEmpty() || !m_folders.contains(id))
        return;
    m_folders[m_folders.value(id).parent].children.removeOne(id);
    QStringList left{id};
    while (!left.isEmpty())
        left.append(m_folders.take(left.takeLast()).children);
}
