/*
 * Keeps a tree of folders as a flat list in which each entry names its parent, an empty parent
 * being the top level. The window gets the tree one folder at a time from start(), and later asks
 * for changes. Creating and renaming are answered with the sorted level, and a refusal is thrown
 * before the list is touched. Devices refer to a folder by its id, so remove() clears it there
 * too.
 */
#include "Folders.h"

#include "host/account/Account.h"
#include "host/data/TypedJson.h"
#include "platform/messages/MessageError.h"

#include <algorithm>

Folders::Folders(FeatureWindow &window, const Account &account)
    : Feature(window), m_account(account), m_channel(window.link, QStringLiteral("com.ostrane.viewer/labels"))
{
    for (const QVariant &data : readData("folders").toList()) {
        const QVariantMap folder = data.toMap();
        m_folders.append({folder[QStringLiteral("id")].toString(), folder[QStringLiteral("name")].toString(),
                          folder[QStringLiteral("parent")].toString()});
    }
    // The answer is the level as it is now.
    m_channel.on("createLabel", [this](const QString &name, const QString &parent) {
        // Called for its exception: an unknown parent is refused.
        if (!parent.isEmpty())
            find(parent);
        expectFree(name, parent, {});
        // The counter only goes up, so the id of a folder made here and deleted isn't given out
        // again.
        m_folders.append({QStringLiteral("folder-%1").arg(++m_created), name, parent});
        return children(parent);
    });
    m_channel.on("editLabel", [this](const QString &id, const QString &name, const QString &parent) {
        Folder &folder = find(id);
        // Its own id is passed, so that a folder may keep the name it has.
        expectFree(name, parent, id);
        folder.name = name;
        return children(parent);
    });
    m_channel.on("deleteLabel", [this](const QString &id) {
        find(id);
        remove(id);
    });
    connect(&account, &Account::changed, this, &Folders::start);
}

Folders::Folder &Folders::find(const QString &id)
{
    const auto folder =
        std::find_if(m_folders.begin(), m_folders.end(), [&](const Folder &folder) { return folder.id == id; });
    if (folder == m_folders.end())
        throw MessageError(QStringLiteral("There is no folder %1").arg(id));
    // Refers into the list, so it must not be used after folders are added or removed.
    return *folder;
}

// Two folders of one name in the same place can't be told apart.
void Folders::expectFree(const QString &name, const QString &parent, const QString &id) const
{
    for (const Folder &folder : m_folders) {
        if (folder.parent == parent && folder.name == name && folder.id != id)
            throw MessageError(QStringLiteral("There is a folder %1 already").arg(name));
    }
}

void Folders::start()
{
    m_channel.call(QLatin1StringView("clearLabels"));
    if (m_account.hasDevices())
        sendBelow({});
}

void Folders::sendBelow(const QString &parent)
{
    for (const QVariant &child : children(parent)) {
        const QString id = child.toMap()[QStringLiteral("id")].toString();
        // A folder goes out before those inside it, so the parent is already known when they
        // arrive.
        m_channel.call(QLatin1StringView("addLabel"),
                       values(parent, id, child.toMap()[QStringLiteral("name")].toString()));
        sendBelow(id);
    }
}

QVariantList Folders::children(const QString &parent) const
{
    QList<Folder> found;
    std::copy_if(m_folders.begin(), m_folders.end(), std::back_inserter(found),
                 [&](const Folder &folder) { return folder.parent == parent; });
    // Case doesn't count here, though it does in expectFree(): "Work" and "work" can stand side by
    // side, and then keep the order of the list.
    std::stable_sort(found.begin(), found.end(),
                     [](const Folder &a, const Folder &b) { return a.name.compare(b.name, Qt::CaseInsensitive) < 0; });
    QVariantList records;
    for (const Folder &folder : found)
        records.append(QVariantMap{{QStringLiteral("id"), folder.id}, {QStringLiteral("name"), folder.name}});
    return records;
}

// The computers in it stay in the address book.
void Folders::remove(const QString &id)
{
    // children() gives a copy, so the list may shrink during this loop.
    for (const QVariant &child : children(id))
        remove(child.toMap()[QStringLiteral("id")].toString());
    // Gathered first, so that the book isn't changed while it's being walked through.
    QStringList inside;
    for (const Device &device : window().host.book.devices()) {
        if (device.folder == id)
            inside.append(device.uuid);
    }
    for (const QString &uuid : std::as_const(inside))
        window().host.book.change(uuid, [](Device &device) { device.folder.clear(); });
    m_folders.removeIf([&](const Folder &folder) { return folder.id == id; });
}
