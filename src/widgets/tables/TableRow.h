#pragma once

#include "ColumnWidths.h"

#include <QPointer>
#include <QQuickItem>

// Puts the items in it side by side, each as wide as its column. It is as high as the highest.
class TableRow : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ColumnWidths *columns READ columns WRITE setColumns NOTIFY columnsChanged)
public:
    using QQuickItem::QQuickItem;

    ColumnWidths *columns() const { return m_columns; }
    void setColumns(ColumnWidths *columns);

signals:
    void columnsChanged();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void updatePolish() override;

private:
    QList<QQuickItem *> cells() const;
    void measure();

    QPointer<ColumnWidths> m_columns;
};
