/*
 * Reads a folder's title and children from the node's own tree, which it hands on to each child.
 */
#include "TreeNode.h"

QString TreeNode::title() const
{
    const FolderTree::Folder *folder = m_tree.find(m_id);
    return folder ? folder->title : QString();
}

QVariantList TreeNode::folders() const
{
    QVariantList folders;
    for (const QString &id : m_tree.children(m_id))
        folders.append(QVariant::fromValue(TreeNode(m_tree, id)));
    return folders;
}
