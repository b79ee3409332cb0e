#include "FavoritesModel.h"

#include "SideRow.h"

#include "platform/messages/MessageError.h"

FavoritesModel::FavoritesModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/labels"))
{
    m_channel.on("clearLabels", [this] {
        m_tree.clear();
        m_pushed.start();
    });
    m_channel.on("addLabel", [this](const QString &parent, const QString &id, const QString &title) {
        addLabel(parent, id, title);
    });
    m_pushed.setSingleShot(true);
    m_pushed.setInterval(50);
    connect(&m_pushed, &QTimer::timeout, this, &FavoritesModel::update);
}

void FavoritesModel::addLabel(const QString &parent, const QString &id, const QString &title)
{
    if (id.isEmpty())
        throw MessageError(QStringLiteral("Expected a folder's id"));
    if (!m_tree.find(parent))
        return;
    m_tree.add(parent, id, title);
    m_pushed.start();
}

void FavoritesModel::update()
{
    m_pushed.stop();
    if (m_editedId.isEmpty())
        m_folders.refresh();
    emit changed();
}

QList<TreeRow> FavoritesModel::rowsBelow(const QString &parent) const
{
    QList<TreeRow> rows;
    const auto add = [&](const QString &id, const QString &title, bool hasChildren) {
        SideRow row;
        row.id = id;
        row.name = title;
        row.isInside = !parent.isEmpty();
        row.isTicked = isTicked(id);
        rows.append({id, QVariant::fromValue(row), hasChildren});
    };
    if (parent.isEmpty())
        rows.append({allDevicesKey, QVariant::fromValue(SideRow())});
    const bool isSearch = parent.isEmpty() && !m_searchText.isEmpty();
    const bool isNew = m_editedId == newNode;
    for (const QString &id : isSearch ? m_tree.search(m_searchText) : m_tree.children(parent)) {
        const FolderTree::Folder &folder = *m_tree.find(id);
        add(id, folder.title, !folder.children.isEmpty() || (isNew && id == m_editedParent));
    }
    if (isNew && parent == m_editedParent)
        add(newNode, {}, false);
    return rows;
}

QString FavoritesModel::selectedKey() const
{
    return m_selectedFavoriteId.isEmpty() ? allDevicesKey : m_selectedFavoriteId;
}

void FavoritesModel::updateSelected(const QString &id)
{
    m_selectedFavoriteId = id;
    emit selectedChanged();
}

void FavoritesModel::forgetChoices()
{
    cancelNaming();
    setBulkSelectionMode(false);
    setSearchText({});
    clearSelected();
}

void FavoritesModel::setSearchText(const QString &text)
{
    if (m_searchText == text)
        return;
    m_searchText = text;
    emit searchTextChanged();
    update();
}

void FavoritesModel::edit(const QString &id, const QString &parent)
{
    m_editedId = id;
    m_editedParent = parent;
    m_folders.refresh();
    emit editingChanged();
}

void FavoritesModel::addNewEditableNode(const QString &parent)
{
    if (!m_tree.find(parent))
        return;
    edit(newNode, parent);
    if (!parent.isEmpty())
        m_folders.setOpen(parent, true);
}

void FavoritesModel::beginRenaming(const QString &id)
{
    // It may have gone while its menu was open.
    const FolderTree::Folder *folder = m_tree.find(id);
    if (!folder)
        return;
    m_nameBefore = folder->title;
    edit(id, folder->parent);
}

bool FavoritesModel::isValidName(const QString &name)
{
    return !name.trimmed().isEmpty() && !name.contains(QLatin1Char('/'));
}

void FavoritesModel::submitName(const QString &name)
{
    if (m_editedId.isEmpty() || !isValidName(name))
        return;
    const QString id = m_editedId;
    const QString parent = m_editedParent;
    cancelNaming();
    if (id == newNode)
        createFavorite(parent, name.trimmed());
    else
        editFavoriteName(id, parent, name);
}

void FavoritesModel::cancelNaming()
{
    if (!m_editedId.isEmpty())
        edit({}, {});
}

FavoritesModel::Content FavoritesModel::readContent(MessageReader reader) const
{
    Content content;
    reader.readList([&](MessageReader &item) {
        std::pair<QString, QString> folder;
        item.readMap([&](QByteArrayView key, MessageReader &value) {
            if (key == "id")
                folder.first = value.readString();
            else if (key == "name" && !value.nextIsNull())
                folder.second = value.readString();
        });
        if (folder.first.isEmpty())
            throw MessageError(QStringLiteral("Expected a folder's id"));
        if (folder.second.isEmpty() && !m_tree.find(folder.first))
            throw MessageError(QStringLiteral("Expected a new folder's name"));
        content.append(folder);
    });
    return content;
}

void FavoritesModel::createFavorite(const QString &parent, const QString &name)
{
    m_channel.order(QLatin1StringView("createLabel"), values(name, parent), name, this,
                    [this, parent](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            return;
                        const Content content = readContent(reply.reader());
                        const auto isNew = [this](const auto &folder) { return !m_tree.find(folder.first); };
                        const auto created = std::find_if(content.begin(), content.end(), isNew);
                        m_tree.setChildren(parent, content);
                        update();
                        if (created != content.end())
                            emit favoriteCreated(created->first);
                    });
}

void FavoritesModel::editFavoriteName(const QString &id, const QString &parent, const QString &name)
{
    m_channel.order(QLatin1StringView("editLabel"), values(id, name, parent), m_nameBefore, this,
                    [this, id, parent, name](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            return;
                        const Content content = readContent(reply.reader());
                        m_tree.setTitle(id, name);
                        m_tree.setChildren(parent, content);
                        update();
                    });
}

void FavoritesModel::setBulkSelectionMode(bool enabled)
{
    if (m_bulkSelectionMode == enabled)
        return;
    m_bulkSelectionMode = enabled;
    m_ticked.clear();
    emit bulkSelectionModeChanged();
    update();
}

bool FavoritesModel::isTicked(const QString &id) const
{
    if (m_ticked.isEmpty())
        return false;
    for (QString above = id; !above.isEmpty();) {
        if (m_ticked.contains(above))
            return true;
        const FolderTree::Folder *folder = m_tree.find(above);
        above = folder ? folder->parent : QString();
    }
    return false;
}

void FavoritesModel::updateBulkSelection(const QString &id, bool ticked)
{
    const FolderTree::Folder *folder = m_tree.find(id);
    // It goes with the one around it.
    if (!folder || isTicked(folder->parent))
        return;
    m_ticked.removeIf([&](const QString &inner) { return m_tree.isWithin(inner, id); });
    if (ticked)
        m_ticked.insert(id);
    update();
}

QStringList FavoritesModel::tickedFolders() const
{
    QStringList ticked;
    QStringList left{QString()};
    while (!left.isEmpty()) {
        const QString id = left.takeLast();
        if (m_ticked.contains(id)) {
            ticked.append(id);
            continue;
        }
        const QStringList children = m_tree.children(id);
        left.append(QStringList(children.crbegin(), children.crend()));
    }
    return ticked;
}

QString FavoritesModel::titlesOf(const QStringList &ids) const
{
    QStringList titles;
    for (const QString &id : ids) {
        if (const FolderTree::Folder *folder = m_tree.find(id))
            titles.append(folder->title);
    }
    return titles.join(QStringLiteral(", "));
}

void FavoritesModel::deleteFavorites(const QStringList &ids)
{
    if (ids.isEmpty())
        return;
    const QString id = ids.first();
    const QStringList others = ids.sliced(1);
    if (!m_tree.find(id)) {
        // Somebody else was quicker.
        deleteFavorites(others);
        return;
    }
    // The devices shown are those of a folder that stays.
    if (m_tree.isWithin(m_selectedFavoriteId, id))
        clearSelected();
    m_channel.order(QLatin1StringView("deleteLabel"), id, titlesOf({id}), this,
                    [this, id, others](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            return;
                        m_tree.remove(id);
                        update();
                        deleteFavorites(others);
                    });
}
