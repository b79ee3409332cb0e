#pragma once

#include "TreeNode.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "widgets/tree/TreeModel.h"

#include <QQmlEngine>
#include <QSet>
#include <QTimer>

// The folders for favourite devices. The host keeps them: it pushes them all whenever they change, and carries out what is
// done with them here.
class FavoritesModel : public QObject, public Shared<FavoritesModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(TreeNode rootNode READ rootNode NOTIFY changed)
    Q_PROPERTY(TreeModel *folders READ folders CONSTANT)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY changed)
    Q_PROPERTY(QString selectedKey READ selectedKey NOTIFY selectedChanged)
    Q_PROPERTY(QString searchText READ searchText WRITE setSearchText NOTIFY searchTextChanged)
    Q_PROPERTY(QString currentlyEditingFavoriteId READ currentlyEditingFavoriteId NOTIFY editingChanged)
    Q_PROPERTY(bool bulkSelectionMode READ bulkSelectionMode WRITE setBulkSelectionMode NOTIFY bulkSelectionModeChanged)
public:
    // Stands for a folder that has no name yet.
    static inline const QString newNode = QStringLiteral("newNode");

    explicit FavoritesModel(BinaryMessenger &host);

    // Holds the top folders; it has neither id nor title.
    TreeNode rootNode() const { return {m_tree, {}}; }
    bool isEmpty() const { return m_tree.children({}).isEmpty(); }
    // Behind a row for all devices. While somebody searches, those that were found stand at the top.
    TreeModel *folders() { return &m_folders; }

    // Empty while all devices are shown.
    const QString &selectedFavoriteId() const { return m_selectedFavoriteId; }
    QString selectedKey() const;
    void updateSelected(const QString &id);
    void clearSelected() { updateSelected({}); }
    // And whatever else has begun.
    void forgetChoices();

    const QString &searchText() const { return m_searchText; }
    void setSearchText(const QString &text);

    // One folder at a time gets a name: a new one, or one that is there. Until then the rows stay as they are, whatever the
    // host pushes.
    const QString &currentlyEditingFavoriteId() const { return m_editedId; }
    Q_INVOKABLE void addNewEditableNode(const QString &parent);
    Q_INVOKABLE void beginRenaming(const QString &id);
    Q_INVOKABLE static bool isValidName(const QString &name);
    Q_INVOKABLE void submitName(const QString &name);
    Q_INVOKABLE void cancelNaming();

    // Ticking folders to delete them together. What a ticked one holds is ticked with it.
    bool bulkSelectionMode() const { return m_bulkSelectionMode; }
    void setBulkSelectionMode(bool enabled);
    Q_INVOKABLE bool isTicked(const QString &id) const;
    Q_INVOKABLE void updateBulkSelection(const QString &id, bool ticked);
    // The outermost ones, in the order in which they are shown.
    Q_INVOKABLE QStringList tickedFolders() const;

    // For the question before they are deleted.
    Q_INVOKABLE QString titlesOf(const QStringList &ids) const;
    // One after the other, with all that they hold. The first that the host refuses to delete is the last.
    Q_INVOKABLE void deleteFavorites(const QStringList &ids);

signals:
    void changed();
    void selectedChanged();
    void searchTextChanged();
    void editingChanged();
    void bulkSelectionModeChanged();
    void favoriteCreated(const QString &id);

private:
    using Content = QList<std::pair<QString, QString>>;

    void addLabel(const QString &parent, const QString &id, const QString &title);
    Content readContent(MessageReader reader) const;
    void createFavorite(const QString &parent, const QString &name);
    void editFavoriteName(const QString &id, const QString &parent, const QString &name);
    void edit(const QString &id, const QString &parent);
    void update();
    QList<TreeRow> rowsBelow(const QString &parent) const;

    MethodChannel m_channel;
    FolderTree m_tree;
    // Pushes come folder by folder, and are shown together.
    QTimer m_pushed;
    QString m_selectedFavoriteId;
    QString m_searchText;
    QString m_editedId;
    QString m_editedParent;
    // The folder may have gone by the time its new name is refused.
    QString m_nameBefore;
    bool m_bulkSelectionMode = false;
    QSet<QString> m_ticked;
    TreeModel m_folders{[this](const QString &parent) { return rowsBelow(parent); }};
};
