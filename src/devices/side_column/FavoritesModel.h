#pragma once

#include "TreeNode.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// The folders for favourite devices, as the host pushes them, and which one the devices are narrowed to.
class FavoritesModel : public QObject, public Shared<FavoritesModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(TreeNode rootNode READ rootNode NOTIFY changed)
    Q_PROPERTY(QString selectedFavoriteId READ selectedFavoriteId NOTIFY changed)
public:
    explicit FavoritesModel(BinaryMessenger &host);

    // Holds the top folders; it has neither id nor title.
    const TreeNode &rootNode() const { return m_rootNode; }
    // Empty while all devices are shown.
    const QString &selectedFavoriteId() const { return m_selectedFavoriteId; }
    void updateSelected(const QString &id);
    void clearSelected() { updateSelected({}); }

signals:
    void changed();

private:
    void addLabel(MessageReader arguments);

    MethodChannel m_channel;
    TreeNode m_rootNode;
    QString m_selectedFavoriteId;
};
