#pragma once

#include <QList>
#include <QString>

#include <functional>

class QQuickItem;
class QQuickWindow;

// A window's widgets by their keys: the `objectName` of an item or of a popup. Paths of keys joined by "." lead from the
// outside in, and may leave out what stands between.
class WidgetTree
{
public:
    explicit WidgetTree(QQuickWindow &window) : m_window(window) {}

    // What the window shows that matches, once each, in the order of the tree.
    QList<QQuickItem *> find(const QString &path) const;
    // The full path of every widget that has a key, hidden or not, one a line.
    QString listing() const;

    // The first of the item itself and what it shows below that fits; null when none does.
    using Fits = std::function<bool(const QQuickItem &)>;
    static QQuickItem *firstFrom(QQuickItem &item, const Fits &fits);

private:
    QQuickWindow &m_window;
};
