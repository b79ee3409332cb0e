/*
 * Builds a table row from a TableCells, which holds the cells, and a divider below it, and ties it
 * to the TableList it is put into. Columns and width come down from the list through join. Height
 * comes up from the cells: their implicit height leads to arrange, which sizes the cells, the
 * divider and the row. Focus that enters a row makes it the list's current one, and the up and
 * down keys go back to the list's moveFocus.
 */
#include "TableRow.h"

#include "TableCells.h"
#include "TableList.h"

#include "lumo_theme/panels/LumoRectangle.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "widgets/layouts/Parts.h"

#include <private/qquickhoverhandler_p.h>

TableRow::TableRow(QQuickItem *parent)
    : QQuickFocusScope(parent), SpokenPart(static_cast<QQuickItem &>(*this)), m_cells(new TableCells(this)),
      m_divider(new LumoRectangle(this)), m_pointer(Parts::addHandler<QQuickHoverHandler>(*this))
{
    // Set before the first arrange, which adds this height to that of the cells.
    m_divider->setHeight(1);
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    const auto paint = [this, &theme] { m_divider->setColor(theme.alpha(theme.colors()->outlineVariant, 0x3D)); };
    connect(&theme, &OstrDazozevAppTheme::changed, this, paint);
    paint();
    connect(m_pointer, &QQuickHoverHandler::hoveredChanged, this, &TableRow::isActiveChanged);
    connect(m_cells, &QQuickItem::implicitHeightChanged, this, &TableRow::arrange);
    arrange();
}

void TableRow::setIndex(int index)
{
    if (index == m_index)
        return;
    m_index = index;
    emit indexChanged();
}

QQmlListProperty<QObject> TableRow::cells()
{
    // What is declared inside a row lands in the TableCells, not in the row itself, so the divider
    // is never taken for a cell.
    return QQuickItemPrivate::get(m_cells)->data();
}

qreal TableRow::cellHeight() const
{
    // Negative means that no height was set and the cells decide. Zero counts as a set height.
    return m_cellHeight < 0 ? m_cells->implicitHeight() : m_cellHeight;
}

void TableRow::setCellHeight(qreal height)
{
    if (height == m_cellHeight)
        return;
    m_cellHeight = height;
    arrange();
    emit cellHeightChanged();
}

bool TableRow::isActive() const
{
    return m_pointer->isHovered() || hasActiveFocus();
}

void TableRow::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickFocusScope::itemChange(change, data);
    // A view puts its rows into an item of its own.
    if (change == ItemParentHasChanged && data.item)
        join(qobject_cast<TableList *>(data.item->parentItem()));
    if (change != ItemActiveFocusHasChanged)
        return;
    emit isActiveChanged();
    // The view keeps its current row when it scrolls away, or is sorted away, and with it what is being typed there.
    // When a menu or another window gives the focus back, people may have scrolled on.
    if (!hasActiveFocus() || !m_list || m_list->currentIndex() == m_index)
        return;
    // Makes the row with the focus current, so that moveFocus counts from here. Contain scrolls no
    // further than is needed to show the row.
    m_list->setCurrentIndex(m_index);
    m_list->positionViewAtIndex(m_index, QQuickItemView::Contain);
}

void TableRow::join(TableList *list)
{
    // The list the row is already in connects nothing a second time. A parent outside a list
    // leaves the row with the list it had.
    if (!list || list == m_list)
        return;
    m_list = list;
    m_cells->setColumns(list->columns());
    connect(list, &TableList::columnsChanged, this, [this] { m_cells->setColumns(m_list->columns()); });
    connect(list, &QQuickItem::widthChanged, this, [this] { setWidth(m_list->width()); });
    setWidth(list->width());
}

void TableRow::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickFocusScope::geometryChange(now, before);
    // The row's height follows from arrange itself, so only a new width calls for another pass.
    if (now.width() != before.width())
        arrange();
}

void TableRow::arrange()
{
    // A changed height makes TableCells polish, which passes it on to the cells.
    m_cells->setSize({width(), cellHeight()});
    m_divider->setY(cellHeight());
    m_divider->setWidth(width());
    // Cells 40 high make a row of 41, with the divider below them.
    setImplicitHeight(cellHeight() + m_divider->height());
}

void TableRow::keyPressEvent(QKeyEvent *event)
{
    const bool isDown = event->key() == Qt::Key_Down;
    // An event that isn't accepted goes on to the parent item. Up and down are accepted even at
    // the first and last row, where moveFocus does nothing, so there they go no further either.
    event->setAccepted(m_list && (isDown || event->key() == Qt::Key_Up));
    if (event->isAccepted())
        m_list->moveFocus(isDown ? 1 : -1);
}
