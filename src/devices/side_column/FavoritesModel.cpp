#include "FavoritesModel.h"

#include "platform/messages/MessageError.h"

FavoritesModel::FavoritesModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/labels"))
{
    m_channel.on("clearLabels", [this] {
        m_rootNode.children.clear();
        emit changed();
    });
    m_channel.on("addLabel", [this](const MessageReader &label) { addLabel(label); });
}

void FavoritesModel::addLabel(MessageReader arguments)
{
    if (arguments.beginList() < 3)
        throw MessageError(QStringLiteral("Expected a folder's parent, its id and its name"));
    const QString parentId = arguments.readString();
    TreeNode folder;
    folder.id = arguments.readString();
    folder.title = arguments.readString();

    // The root's id is empty too.
    TreeNode *parent = m_rootNode.findNode(parentId);
    if (!parent)
        return;
    parent->children.append(folder);
    emit changed();
}

void FavoritesModel::updateSelected(const QString &id)
{
    m_selectedFavoriteId = id;
    emit changed();
}
