#include "TreeNode.h"

TreeNode *TreeNode::findNode(const QString &id)
{
    if (this->id == id)
        return this;
    for (TreeNode &child : children) {
        if (TreeNode *found = child.findNode(id))
            return found;
    }
    return nullptr;
}

QVariantList TreeNode::folders() const
{
    QVariantList folders;
    for (const TreeNode &child : children)
        folders.append(QVariant::fromValue(child));
    return folders;
}
