#include "TreeModel.h"

TreeModel::TreeModel(Children children, QObject *parent) : KeyedListModel(parent), m_children(std::move(children))
{
    refresh();
}

void TreeModel::refresh()
{
    if (!m_children)
        return;
    // Those still to be shown, the next one last.
    QList<TreeRow> waiting;
    // Nodes that stand in several places are asked about once.
    QHash<QString, QList<TreeRow>> known;
    const auto add = [&](const QString &parent, int level) {
        auto children = known.constFind(parent);
        if (children == known.constEnd())
            children = known.insert(parent, m_children(parent));
        for (auto row = children->crbegin(); row != children->crend(); ++row) {
            waiting.append(*row);
            waiting.last().level = level;
        }
    };
    add({}, 0);
    QList<TreeRow> rows;
    rows.reserve(items().size());
    struct Node
    {
        int copies = 0;
        bool isAbove = false; // the row that comes next
    };
    QHash<QString, Node> nodes;
    nodes.reserve(waiting.size());
    QStringList path;
    while (!waiting.isEmpty()) {
        TreeRow row = waiting.takeLast();
        while (path.size() > row.level)
            nodes[path.takeLast()].isAbove = false;
        Node &node = nodes[row.key];
        if (node.isAbove)
            continue;
        row.copy = node.copies++;
        row.isOpen = row.hasChildren && m_open.contains(row.key);
        if (row.isOpen) {
            node.isAbove = true;
            path.append(row.key);
            add(row.key, row.level + 1);
        }
        rows.append(std::move(row));
    }
    follow(rows);
}

void TreeModel::setNodes(const QVariantList &nodes)
{
    m_nodes = nodes;
    QHash<QString, QList<TreeRow>> below;
    const std::function<void(const QString &, const QVariantList &)> read = [&](const QString &parent,
                                                                                const QVariantList &children) {
        for (const QVariant &child : children) {
            const QVariantMap node = child.toMap();
            const QVariantList inside = node.value(QStringLiteral("nodes")).toList();
            const QString key = node.value(QStringLiteral("key")).toString();
            below[parent].append({key, node.value(QStringLiteral("value")), !inside.isEmpty()});
            read(key, inside);
        }
    };
    read({}, nodes);
    m_children = [below](const QString &key) { return below.value(key); };
    refresh();
    emit nodesChanged();
}

void TreeModel::setOpen(const QString &key, bool open)
{
    if (open)
        m_open.insert(key);
    else
        m_open.remove(key);
    refresh();
}

void TreeModel::forgetOpen(const std::function<bool(const QString &)> &isGone)
{
    m_open.removeIf([&](const QString &key) { return isGone(key); });
}

int TreeModel::rowOf(const QString &key) const
{
    const auto found = std::find_if(items().begin(), items().end(), [&](const TreeRow &row) { return row.key == key; });
    return found == items().end() ? -1 : int(found - items().begin());
}

int TreeModel::parentOf(int row) const
{
    const int level = items().value(row).level;
    while (--row >= 0 && items().at(row).level >= level) {}
    return qMax(-1, row);
}

QVariant TreeModel::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const TreeRow &row = items().at(index.row());
    switch (role) {
    case Qt::UserRole:
        return row.key;
    case Qt::UserRole + 1:
        return row.value;
    case Qt::UserRole + 2:
        return row.level;
    case Qt::UserRole + 3:
        return row.hasChildren;
    case Qt::UserRole + 4:
        return row.isOpen;
    default:
        return {};
    }
}

QHash<int, QByteArray> TreeModel::roleNames() const
{
    return {{Qt::UserRole, "key"},
            {Qt::UserRole + 1, "value"},
            {Qt::UserRole + 2, "level"},
            {Qt::UserRole + 3, "hasChildren"},
            {Qt::UserRole + 4, "isOpen"}};
}
