#pragma once

#include "ColumnWidths.h"

#include <QList>
#include <QPointer>
#include <QQuickItem>

// Nothing else tells that a Repeater has put its items into another order.
#include <private/qquickitemchangelistener_p.h>

// Puts the items in it side by side, each as wide as its column and as high as the row, which by itself is as high as the
// highest. An item that is alone takes the whole width that there is room for.
class TableCells : public QQuickItem, private QQuickItemChangeListener
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ColumnWidths *columns READ columns WRITE setColumns NOTIFY columnsChanged)
public:
    using QQuickItem::QQuickItem;
    ~TableCells() override;

    ColumnWidths *columns() const { return m_columns; }
    void setColumns(ColumnWidths *columns);
    // Left to right. A Repeater, for example, is an item too, but no cell.
    QList<QQuickItem *> cells() const;

signals:
    void columnsChanged();
    void cellsChanged();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void updatePolish() override;

private:
    void itemImplicitHeightChanged(QQuickItem *) override { polish(); }
    void followScrolling();
    void itemSiblingOrderChanged(QQuickItem *) override
    {
        polish();
        emit cellsChanged();
    }

    QPointer<ColumnWidths> m_columns;
};
