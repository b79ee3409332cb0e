#include "FavoritesModel.h"

#include "platform/MessageError.h"
#include "shell/Registry.h"

FavoritesModel::FavoritesModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/labels"))
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("clearLabels")) {
            m_rootNode.children.clear();
            emit changed();
        } else if (call.is("addLabel")) {
            addLabel(call.reader());
        }
        return QVariant();
    });
}

FavoritesModel *FavoritesModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<FavoritesModel>();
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
