/*
 * Keeps the folders as a flat list in which each one names its parent's id; an empty parent means
 * the top level. children() picks and sorts one level, and both sending and removing walk the tree
 * by calling it again for each child. A request that creates or renames a folder is answered with
 * the whole level, so that the window gets the new order too.
 */
#include "Folders.h"

#include "TypedJson.h"

#include <algorithm>

Folders::Folders(BinaryMessenger &window) : m_channel(window, QStringLiteral("com.ostrane.viewer/labels"))
{
    for (const QVariant &data : readData("folders").toList()) {
        const QVariantMap folder = data.toMap();
        m_folders.append({folder[QStringLiteral("id")].toString(), folder[QStringLiteral("name")].toString(),
                          folder[QStringLiteral("parent")].toString()});
    }
    m_channel.onOther([this](const MethodCall &call) { return answer(call); });
}

QVariant Folders::answer(const MethodCall &call)
{
    if (call.is("deleteLabel")) {
        remove(call.reader().readString());
        return {};
    }
    const QStringList texts = call.argument().toStringList();
    if (call.is("createLabel")) {
        // The counter only goes up, so the id of a deleted folder isn't given out again while the
        // host runs.
        m_folders.append({QStringLiteral("folder-%1").arg(++m_created), texts.value(0), texts.value(1)});
        return children(texts.value(1));
    }
    // The texts are the id, the new name and the parent. The parent only selects the level to
    // answer with; the folder isn't moved, and an unknown id renames nothing.
    if (call.is("editLabel")) {
        for (Folder &folder : m_folders) {
            if (folder.id == texts.value(0))
                folder.name = texts.value(1);
        }
        return children(texts.value(2));
    }
    return {};
}

void Folders::send()
{
    // The folders are then added one by one, so those sent earlier have to go first.
    m_channel.call(QLatin1StringView("clearLabels"));
    sendBelow({});
}

void Folders::sendBelow(const QString &parent)
{
    for (const QVariant &child : children(parent)) {
        const QString id = child.toMap()[QStringLiteral("id")].toString();
        m_channel.call(QLatin1StringView("addLabel"),
                       values(parent, id, child.toMap()[QStringLiteral("name")].toString()));
        // A folder is sent before what it contains, so the window already knows each parent that
        // is named to it.
        sendBelow(id);
    }
}

QVariantList Folders::children(const QString &parent) const
{
    QList<Folder> found;
    std::copy_if(m_folders.begin(), m_folders.end(), std::back_inserter(found),
                 [&](const Folder &folder) { return folder.parent == parent; });
    // Names that differ only in case count as equal and keep their order in m_folders.
    std::stable_sort(found.begin(), found.end(),
                     [](const Folder &a, const Folder &b) { return a.name.compare(b.name, Qt::CaseInsensitive) < 0; });
    QVariantList records;
    for (const Folder &folder : found)
        records.append(QVariantMap{{QStringLiteral("id"), folder.id}, {QStringLiteral("name"), folder.name}});
    return records;
}

void Folders::remove(const QString &id)
{
    // The subfolders go first, down to the deepest. children() returns a list of its own, so
    // m_folders can shrink while this loop runs.
    for (const QVariant &child : children(id))
        remove(child.toMap()[QStringLiteral("id")].toString());
    m_folders.removeIf([&](const Folder &folder) { return folder.id == id; });
}
