/*
 * Lays the cells of a row out along shared column widths. Added or removed children, a new
 * implicit height or order of theirs, another height of this item and signals from the columns
 * just ask for a polish. updatePolish then does the layout in one pass: it measures the cells,
 * fetches the places of the columns and sets geometry. Without columns it does nothing, so the
 * cells stay as they are until setColumns has been called.
 */
#include "TableCells.h"

// Which items are no cells, such as a Repeater.
#include <private/qquickitem_p.h>

namespace {

// A listener is registered for particular kinds of change, so adding and removing must name the
// same ones.
constexpr QQuickItemPrivate::ChangeTypes watched = QQuickItemPrivate::ImplicitHeight | QQuickItemPrivate::SiblingOrder;

} // namespace

TableCells::~TableCells()
{
    // When the base class lets go of the children, the itemChange of this class no longer runs.
    // The listeners have to go now, or a child that lives on would call a destroyed object.
    for (QQuickItem *item : childItems())
        QQuickItemPrivate::get(item)->removeItemChangeListener(this, watched);
}

void TableCells::setColumns(ColumnWidths *columns)
{
    if (columns == m_columns)
        return;
    if (m_columns)
        disconnect(m_columns, nullptr, this, nullptr);
    m_columns = columns;
    if (columns) {
        connect(columns, &ColumnWidths::widthsChanged, this, &QQuickItem::polish);
        connect(columns, &ColumnWidths::scrollXChanged, this, &TableCells::followScrolling);
    }
    polish();
    emit columnsChanged();
}

QList<QQuickItem *> TableCells::cells() const
{
    QList<QQuickItem *> cells = childItems();
    cells.removeIf([](QQuickItem *item) { return QQuickItemPrivate::get(item)->isTransparentForPositioner(); });
    return cells;
}

void TableCells::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemChildAddedChange)
        QQuickItemPrivate::get(data.item)->addItemChangeListener(this, watched);
    else if (change == ItemChildRemovedChange)
        QQuickItemPrivate::get(data.item)->removeItemChangeListener(this, watched);
    if (change == ItemChildAddedChange || change == ItemChildRemovedChange) {
        polish();
        emit cellsChanged();
    }
    QQuickItem::itemChange(change, data);
}

void TableCells::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    // Cells take their height from this item but their widths from the columns, so a new width
    // alone needs no layout.
    if (now.height() != before.height())
        polish();
}

void TableCells::updatePolish()
{
    if (!m_columns)
        return;
    const QList<QQuickItem *> cells = this->cells();
    qreal highest = 0;
    for (const QQuickItem *cell : cells)
        highest = qMax(highest, cell->implicitHeight());

    QList<ColumnWidths::Place> places = m_columns->places();
    // A single cell in a table of several columns spans them: with three columns and an available
    // width of 500 it gets x 0 and width 500. In a table of one column it keeps that column's
    // place.
    if (cells.size() == 1 && places.size() > 1)
        places = {{0, m_columns->availableWidth()}};
    qreal width = 0;
    for (const ColumnWidths::Place &place : std::as_const(places))
        width += place.width;
    // Must come before the loop. TableRow answers a changed implicit height by resizing this item,
    // so height() below is already the new one.
    setImplicitSize(width, highest);
    // Cells without a column, and columns without a cell, are passed over.
    for (qsizetype column = 0; column < qMin(cells.size(), places.size()); ++column) {
        const ColumnWidths::Place &place = places.at(column);
        cells.at(column)->setX(place.x);
        cells.at(column)->setSize({place.width, height()});
        if (m_columns->hasPinned())
            cells.at(column)->setVisible(place.isShown);
    }
}

void TableCells::followScrolling()
{
    if (m_columns->hasPinned())
        polish();
}
