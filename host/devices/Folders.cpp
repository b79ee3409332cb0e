#include "Folders.h"

#include "host/data/TypedJson.h"

#include <algorithm>

Folders::Folders(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/labels"))
{
    for (const QVariant &data : readData("folders").toList()) {
        const QVariantMap folder = data.toMap();
        m_folders.append({folder[QStringLiteral("id")].toString(), folder[QStringLiteral("name")].toString(),
                          folder[QStringLiteral("parent")].toString()});
    }
    // The answer is the level as it is now.
    m_channel.on("createLabel", [this](const QString &name, const QString &parent) {
        m_folders.append({QStringLiteral("folder-%1").arg(++m_created), name, parent});
        return children(parent);
    });
    m_channel.on("editLabel", [this](const QString &id, const QString &name, const QString &parent) {
        for (Folder &folder : m_folders) {
            if (folder.id == id)
                folder.name = name;
        }
        return children(parent);
    });
    m_channel.on("deleteLabel", [this](const QString &id) { remove(id); });
}

void Folders::start()
{
    m_channel.call(QLatin1StringView("clearLabels"));
    sendBelow({});
}

void Folders::sendBelow(const QString &parent)
{
    for (const QVariant &child : children(parent)) {
        const QString id = child.toMap()[QStringLiteral("id")].toString();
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
    std::stable_sort(found.begin(), found.end(),
                     [](const Folder &a, const Folder &b) { return a.name.compare(b.name, Qt::CaseInsensitive) < 0; });
    QVariantList records;
    for (const Folder &folder : found)
        records.append(QVariantMap{{QStringLiteral("id"), folder.id}, {QStringLiteral("name"), folder.name}});
    return records;
}

void Folders::remove(const QString &id)
{
    for (const QVariant &child : children(id))
        remove(child.toMap()[QStringLiteral("id")].toString());
    m_folders.removeIf([&](const Folder &folder) { return folder.id == id; });
}
