#pragma once

#include <QList>
#include <QObject>
#include <QString>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

// A folder of favourites with what it holds.
class TreeNode
{
    Q_GADGET
    QML_VALUE_TYPE(treeNode)
    Q_PROPERTY(QString id MEMBER id CONSTANT)
    Q_PROPERTY(QString title MEMBER title CONSTANT)
    Q_PROPERTY(QVariantList folders READ folders CONSTANT)
public:
    // The first with this id, itself included, or null.
    TreeNode *findNode(const QString &id);
    QVariantList folders() const;

    QString id;
    QString title;
    QList<TreeNode> children;
};
