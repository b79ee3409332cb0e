#pragma once

#include "devices/list/DeviceViewModel.h"
#include "widgets/text/SpokenPart.h"

#include <QPointer>

class LumoIcon;
class OverflowText;

// A device's name behind the icon of its system, or the field that changes it.
class DeviceNameLabel : public QQuickItem, public SpokenPart
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DeviceViewModel device READ device WRITE setDevice NOTIFY changed)
    Q_PROPERTY(int fontSize READ fontSize WRITE setFontSize NOTIFY changed)
    Q_PROPERTY(bool showOsIcon READ showsOsIcon WRITE setShowOsIcon NOTIFY changed)
    // One label at a time, though others may show the same device: its view keeps old rows for later, and the host may list
    // it twice.
    Q_PROPERTY(bool isEditing READ isEditing WRITE setEditing NOTIFY changed)
public:
    explicit DeviceNameLabel(QQuickItem *parent = nullptr);

    const DeviceViewModel &device() const { return m_device; }
    void setDevice(const DeviceViewModel &device);
    int fontSize() const { return m_fontSize; }
    void setFontSize(int size);
    bool showsOsIcon() const { return m_showsOsIcon; }
    void setShowOsIcon(bool show);
    bool isEditing() const { return m_isEditing; }
    void setEditing(bool isEditing);

    QAccessible::Role spokenRole() const override { return QAccessible::StaticText; }
    QString spokenName() const override { return m_device.name(); }

signals:
    void changed();
    // By key. The keyboard has nowhere to go on.
    void editingFinished();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    qreal textStart() const { return m_showsOsIcon ? 30 : 0; }
    void showParts();
    void showField();
    void arrange();

    DeviceViewModel m_device;
    int m_fontSize = 10;
    bool m_showsOsIcon = false;
    bool m_isEditing = false;
    LumoIcon *m_icon = nullptr;
    OverflowText *m_name = nullptr;
    QPointer<QQuickItem> m_field;
};
