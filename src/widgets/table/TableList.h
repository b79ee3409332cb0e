#pragma once

#include "ColumnWidths.h"

#include "widgets/scrolling/ScrollingList.h"

// The rows of a table. Its current row is the one that the keyboard was last in: the view keeps that one alive when it is
// scrolled or sorted out of sight.
class TableList : public ScrollingList
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ColumnWidths *columns MEMBER m_columns NOTIFY columnsChanged)
public:
    explicit TableList(QQuickItem *parent = nullptr);

    // From the row that has it, to what has the focus in the one below or above.
    Q_INVOKABLE void moveFocus(int by);

signals:
    void columnsChanged();

private:
    ColumnWidths *m_columns = nullptr;
};
