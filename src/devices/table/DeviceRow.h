/*
 * Declares the row that shows one device across the table's columns. The device, the columns and
 * three states come in as properties, and their setters refresh the cells before they tell of the
 * change. What the user does goes out as signals. The states are set from outside: editingFinished
 * alone does not end isEditing.
 */
#pragma once

#include "ListColumnsModel.h"

#include "devices/list/DeviceViewModel.h"
#include "widgets/table/TableRow.h"

#include <QPointer>

class DeviceNameLabel;
class OverflowText;
class PresenceLabel;
class QQuickTapHandler;
class TrailingButton;

// A device's row of the table. Like the cards, rows are made without QML.
class DeviceRow : public TableRow
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DeviceViewModel device READ device WRITE setDevice NOTIFY deviceChanged REQUIRED)
    Q_PROPERTY(ListColumnsModel *columns READ columns WRITE setColumns NOTIFY changed)
    // Its name is being changed.
    Q_PROPERTY(bool isEditing READ isEditing WRITE setEditing NOTIFY changed)
    Q_PROPERTY(bool isDazozeving READ isDazozeving WRITE setDazozeving NOTIFY changed)
    Q_PROPERTY(bool isMenuOpen READ isMenuOpen WRITE setMenuOpen NOTIFY changed)
public:
    explicit DeviceRow(QQuickItem *parent = nullptr);

    const DeviceViewModel &device() const { return m_device; }
    void setDevice(const DeviceViewModel &device);
    ListColumnsModel *columns() const { return m_columns; }
    void setColumns(ListColumnsModel *columns);
    bool isEditing() const { return m_isEditing; }
    void setEditing(bool isEditing) { change(m_isEditing, isEditing); }
    bool isDazozeving() const { return m_isDazozeving; }
    void setDazozeving(bool isDazozeving) { change(m_isDazozeving, isDazozeving); }
    bool isMenuOpen() const { return m_isMenuOpen; }
    void setMenuOpen(bool isOpen) { change(m_isMenuOpen, isOpen); }

    QString spokenName() const override { return m_device.name(); }

signals:
    // The other properties are bound to it.
    void deviceChanged();
    void changed();
    void dazozev();
    void nameDoubleTapped(QQuickItem *name);
    void menuWanted(QQuickItem *button);
    void editingFinished();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    // Shared by the three states. An equal value stops here, which keeps bindings from running
    // again for nothing, and the cells are refreshed before changed is emitted.
    template <typename Value> void change(Value &member, const Value &value)
    {
        if (member == value)
            return;
        member = value;
        showCells();
        emit changed();
    }
    void makeCells();
    QQuickItem *makeCell(ListDisplayOptions::Value column);
    QQuickItem *makeButtons();
    void showCells();
    void showProgress();
    void arrangeButtons();

    DeviceViewModel m_device;
    // Becomes null by itself if the model is destroyed before the row.
    QPointer<ListColumnsModel> m_columns;
    bool m_isEditing = false;
    bool m_isDazozeving = false;
    bool m_isMenuOpen = false;

    // One for each column, in the same order; showCells relies on that.
    QList<QQuickItem *> m_cells;
    struct TextCell
    {
        ListDisplayOptions::Value column;
        OverflowText *text;
    };
    QList<TextCell> m_texts;
    // Null while the columns do not include the name; makeCells resets it before making the cells.
    DeviceNameLabel *m_name = nullptr;
    // Made with m_name but not reset with it, so m_name has to be checked before this is used.
    QQuickTapHandler *m_nameTaps = nullptr;
    PresenceLabel *m_presence = nullptr;
    TrailingButton *m_connect = nullptr;
    TrailingButton *m_more = nullptr;
    // Whether it is there tells showProgress if the indicator still has to be loaded or unloaded.
    QPointer<QQuickItem> m_progress;
};
