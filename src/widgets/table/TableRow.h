#pragma once

#include "widgets/text/SpokenPart.h"

#include <private/qquickfocusscope_p.h>

class LumoRectangle;
class QQuickHoverHandler;
class TableCells;
class TableList;

// A row of a ResizableTable: one item for each column, or a single one across all of them.
class TableRow : public QQuickFocusScope, public SpokenPart
{
    Q_OBJECT
    QML_ELEMENT
    Q_CLASSINFO("DefaultProperty", "cells")
    Q_PROPERTY(int index READ index WRITE setIndex NOTIFY indexChanged REQUIRED)
    Q_PROPERTY(QQmlListProperty<QObject> cells READ cells)
    // By itself as high as the highest cell.
    Q_PROPERTY(qreal cellHeight READ cellHeight WRITE setCellHeight NOTIFY cellHeightChanged)
    // The pointer or the keyboard is here: whatever a row needs only then can be made now.
    Q_PROPERTY(bool isActive READ isActive NOTIFY isActiveChanged)
public:
    explicit TableRow(QQuickItem *parent = nullptr);

    int index() const { return m_index; }
    void setIndex(int index);
    QQmlListProperty<QObject> cells();
    qreal cellHeight() const;
    void setCellHeight(qreal height);
    bool isActive() const;

    QAccessible::Role spokenRole() const override { return QAccessible::Row; }
    QString spokenName() const override { return {}; }

signals:
    void indexChanged();
    void cellHeightChanged();
    void isActiveChanged();

protected:
    TableCells &cellItems() { return *m_cells; }

    void itemChange(ItemChange change, const ItemChangeData &data) override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    void join(TableList *list);
    void arrange();

    int m_index = -1;
    qreal m_cellHeight = -1;
    TableList *m_list = nullptr;
    TableCells *m_cells;
    LumoRectangle *m_divider;
    QQuickHoverHandler *m_pointer;
};
