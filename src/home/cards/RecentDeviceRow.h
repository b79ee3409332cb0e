#pragma once

#include "devices/list/DeviceViewModel.h"
#include "lumo_theme/buttons/LumoPressable.h"

#include <QColor>

#include <array>

class LumoIcon;
class LumoRectangle;
class LumoText;
class PresenceDot;

// A recent device with what is known of it. The home page opens with up to ten, so they are made without QML.
class RecentDeviceRow : public LumoPressable
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DeviceViewModel device READ device WRITE setDevice NOTIFY changed REQUIRED)
    Q_PROPERTY(int index READ index WRITE setIndex NOTIFY changed REQUIRED)
    // How wide the columns are: name, system, status, last use and folder. One without a width isn't there.
    Q_PROPERTY(QList<qreal> columns READ columns WRITE setColumns NOTIFY changed)
    // The room for a line behind the names.
    Q_PROPERTY(qreal nameMargin READ nameMargin WRITE setNameMargin NOTIFY changed)
public:
    explicit RecentDeviceRow(QQuickItem *parent = nullptr);

    const DeviceViewModel &device() const { return m_device; }
    void setDevice(const DeviceViewModel &device) { change(m_device, device, &RecentDeviceRow::showDevice); }
    int index() const { return m_index; }
    void setIndex(int index) { change(m_index, index, &RecentDeviceRow::showKeys); }
    const QList<qreal> &columns() const { return m_columns; }
    void setColumns(const QList<qreal> &columns) { change(m_columns, columns, &RecentDeviceRow::arrange); }
    qreal nameMargin() const { return m_nameMargin; }
    void setNameMargin(qreal margin) { change(m_nameMargin, margin, &RecentDeviceRow::arrange); }

signals:
    void changed();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    enum Column { Name, System, Status, LastUse, Folder, ColumnCount };

    template <typename Value> void change(Value &member, const Value &value, void (RecentDeviceRow::*show)())
    {
        if (member == value)
            return;
        member = value;
        if (m_icon)
            (this->*show)();
        emit changed();
    }
    void showKeys();
    void showDevice();
    void paint();
    void arrange();

    DeviceViewModel m_device;
    int m_index = -1;
    QList<qreal> m_columns;
    qreal m_nameMargin = 0;

    LumoRectangle *m_line = nullptr;
    QQuickItem *m_nameCell = nullptr;
    LumoIcon *m_icon = nullptr;
    PresenceDot *m_presence = nullptr;
    std::array<LumoText *, ColumnCount> m_texts{};
};
