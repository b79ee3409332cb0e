#include "WidgetTree.h"

#include <QQuickItem>
#include <QQuickWindow>
#include <QStringList>

// Which rows of a list are only kept for later, and where everything stands before the next frame.
#include <private/qquickitem_p.h>
#include <private/qquickwindow_p.h>

namespace {

QString keyOf(const QQuickItem &item)
{
    // A popup is no item. The one that shows it belongs to it.
    if (item.inherits("QQuickPopupItem"))
        return item.parent() ? item.parent()->objectName() : QString();
    // Qt names these itself.
    if (item.inherits("QQuickContentItem"))
        return {};
    return item.objectName();
}

// Lists keep rows that have scrolled away for later use, culled but "visible".
bool isShown(QQuickItem &item)
{
    return item.isVisible() && !QQuickItemPrivate::get(&item)->culled;
}

// `matched` keys of the path have been found on the way down.
void findBelow(const QQuickItem &parent, const QStringList &path, qsizetype matched, QList<QQuickItem *> &found)
{
    for (QQuickItem *item : parent.childItems()) {
        if (!isShown(*item))
            continue;
        const QString key = keyOf(*item);
        const bool matches = !key.isEmpty() && key == path[matched];
        const bool isLast = matched == path.size() - 1;
        if (matches && isLast)
            found.append(item);
        findBelow(*item, path, matches && !isLast ? matched + 1 : matched, found);
    }
}

void listBelow(const QQuickItem &parent, const QString &prefix, QString &list)
{
    for (const QQuickItem *item : parent.childItems()) {
        const QString key = keyOf(*item);
        if (!key.isEmpty())
            list += prefix + key + u'\n';
        listBelow(*item, key.isEmpty() ? prefix : prefix + key + u'.', list);
    }
}

} // namespace

QList<QQuickItem *> WidgetTree::find(const QString &path) const
{
    // Layouts run only before a frame; until then new items lie in the corner.
    m_window.update();
    QQuickWindowPrivate::get(&m_window)->polishItems();

    QList<QQuickItem *> found;
    findBelow(*m_window.contentItem(), path.split(u'.'), 0, found);
    return found;
}

QString WidgetTree::listing() const
{
    QString list;
    listBelow(*m_window.contentItem(), {}, list);
    return list;
}

QQuickItem *WidgetTree::firstFrom(QQuickItem &item, const Fits &fits)
{
    if (fits(item))
        return &item;
    for (QQuickItem *child : item.childItems()) {
        if (!isShown(*child))
            continue;
        if (QQuickItem *found = firstFrom(*child, fits))
            return found;
    }
    return nullptr;
}
