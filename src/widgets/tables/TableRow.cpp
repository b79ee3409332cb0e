/*
 * Lays out a row in two steps of different haste. The implicit height is measured at once whenever
 * a child comes, goes or changes its own. Positions and sizes wait for updatePolish, which takes
 * the widths from the shared ColumnWidths and the height from this item.
 */
#include "TableRow.h"

#include <private/qquickitem_p.h>

void TableRow::setColumns(ColumnWidths *columns)
{
    if (columns == m_columns)
        return;
    // Otherwise the former columns would go on asking this row for a layout.
    if (m_columns)
        disconnect(m_columns, nullptr, this, nullptr);
    m_columns = columns;
    if (columns)
        connect(columns, &ColumnWidths::widthsChanged, this, &QQuickItem::polish);
    polish();
    emit columnsChanged();
}

void TableRow::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemChildAddedChange)
        connect(data.item, &QQuickItem::implicitHeightChanged, this, &TableRow::measure);
    else if (change == ItemChildRemovedChange)
        disconnect(data.item, nullptr, this, nullptr);
    if (change == ItemChildAddedChange || change == ItemChildRemovedChange) {
        measure();
        polish();
    }
    QQuickItem::itemChange(change, data);
}

void TableRow::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    // The cells are given the row's height but not its width, so a new width changes nothing for
    // them.
    if (now.height() != before.height())
        polish();
}

// At once, since a list places its rows by their height.
void TableRow::measure()
{
    qreal highest = 0;
    for (const QQuickItem *cell : cells())
        highest = qMax(highest, cell->implicitHeight());
    // Without cells this is 0.
    setImplicitHeight(highest);
}

void TableRow::updatePolish()
{
    if (!m_columns)
        return;
    const QList<qreal> &widths = m_columns->widths();
    const QList<QQuickItem *> all = cells();
    qreal x = 0;
    // Widths of 120 and 80 put two cells at 0 and 120 and make the row 200 wide. With a single
    // cell the second width is left out, and the row is 120 wide.
    for (qsizetype column = 0; column < qMin(all.size(), widths.size()); ++column) {
        all.at(column)->setPosition({x, 0});
        all.at(column)->setSize({widths.at(column), height()});
        x += widths.at(column);
    }
    setImplicitWidth(x);
}

// Without what only makes cells: a Repeater is an item too.
QList<QQuickItem *> TableRow::cells() const
{
    QList<QQuickItem *> cells = childItems();
    cells.removeIf([](QQuickItem *item) { return QQuickItemPrivate::get(item)->isTransparentForPositioner(); });
    return cells;
}
