#pragma once

#include "shell/base/KeyedListModel.h"

#include <QSet>
#include <QVariant>

#include <functional>

#include <QtQml/qqmlregistration.h>

// A row of a tree that can be seen.
struct TreeRow
{
    bool operator==(const TreeRow &other) const = default;

    QString key;
    QVariant value; // what a delegate shows of it
    bool hasChildren = false;
    // Set by the model.
    bool isOpen = false;
    int level = 0;
    // How many rows above show the same node.
    int copy = 0;
};

// The rows of a tree that can be seen, for a TreeList. Its owner says what stands below a node, and is asked for those that
// are open only:
//
//     TreeModel m_tree{[this](const QString &key) { return rowsBelow(key); }};  // those of the top for an empty key
//     ...
//     m_tree.refresh();  // after something has changed
//
// Which nodes are open stays, whatever comes and goes. A node may stand in several places, but never below itself.
class TreeModel : public KeyedListModel<TreeRow>
{
    Q_OBJECT
    QML_ELEMENT
    // Instead, for small trees that don't change: maps with a `key`, a `value` and `nodes` below it.
    Q_PROPERTY(QVariantList nodes MEMBER m_nodes WRITE setNodes NOTIFY nodesChanged)
public:
    using Children = std::function<QList<TreeRow>(const QString &key)>;

    explicit TreeModel(QObject *parent = nullptr) : KeyedListModel(parent) {}
    explicit TreeModel(Children children, QObject *parent = nullptr);

    void refresh();
    void setNodes(const QVariantList &nodes);

    Q_INVOKABLE void setOpen(const QString &key, bool open);
    // For nodes that won't come back, or not as they were. It takes effect with the next refresh().
    void forgetOpen(const std::function<bool(const QString &key)> &isGone);
    Q_INVOKABLE QString keyAt(int row) const { return items().value(row).key; }
    // -1 while it can't be seen.
    Q_INVOKABLE int rowOf(const QString &key) const;
    // The row that this one stands below, or -1.
    Q_INVOKABLE int parentOf(int row) const;

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void nodesChanged();

protected:
    QString key(const TreeRow &row) const override
    {
        return row.copy == 0 ? row.key : row.key + QChar::Null + QString::number(row.copy);
    }

private:
    Children m_children;
    QSet<QString> m_open;
    QVariantList m_nodes;
};
