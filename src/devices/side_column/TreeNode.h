#pragma once

#include "FolderTree.h"

#include <QObject>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

// A folder of favourites with what it holds, as it was when somebody looked: for menus, which are read at leisure.
class TreeNode
{
    Q_GADGET
    QML_VALUE_TYPE(treeNode)
    Q_PROPERTY(QString id READ id CONSTANT)
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QVariantList folders READ folders CONSTANT)
public:
    TreeNode() = default;
    TreeNode(const FolderTree &tree, const QString &id) : m_tree(tree), m_id(id) {}

    const QString &id() const { return m_id; }
    QString title() const;
    QVariantList folders() const;

private:
    FolderTree m_tree;
    QString m_id;
};
