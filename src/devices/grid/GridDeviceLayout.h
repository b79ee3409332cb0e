#pragma once

#include "devices/list/DeviceViewModel.h"

#include <private/qquickfocusscope_p.h>

class CircularProgressIndicator;
class DeviceNameLabel;
class DevicePicture;
class LumoText;
class PresenceDot;
class QQuickHoverHandler;
class QQuickRectangle;
class QQuickTapHandler;
class TrailingButton;

// A device's card: its picture over a bar with its name. The page opens with dozens of them, so they are made without QML,
// which would take four times as long.
class GridDeviceLayout : public QQuickFocusScope
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DeviceViewModel device READ device WRITE setDevice NOTIFY deviceChanged)
    // Everything gets larger by itself, rather than the picture of it: that would be blurred.
    Q_PROPERTY(qreal zoom READ zoom WRITE setZoom NOTIFY changed)
    Q_PROPERTY(bool showPresence READ showsPresence WRITE setShowPresence NOTIFY changed)
    // Its name is being changed.
    Q_PROPERTY(bool isEditing READ isEditing WRITE setEditing NOTIFY changed)
    Q_PROPERTY(bool isDazozeving READ isDazozeving WRITE setDazozeving NOTIFY changed)
    // Its menu is open, or the keyboard is here.
    Q_PROPERTY(bool isActive READ isActive WRITE setActive NOTIFY changed)
public:
    explicit GridDeviceLayout(QQuickItem *parent = nullptr);

    const DeviceViewModel &device() const { return m_device; }
    void setDevice(const DeviceViewModel &device);
    qreal zoom() const { return m_zoom; }
    void setZoom(qreal zoom);
    bool showsPresence() const { return m_showsPresence; }
    void setShowPresence(bool show) { change(m_showsPresence, show); }
    bool isEditing() const { return m_isEditing; }
    void setEditing(bool isEditing) { change(m_isEditing, isEditing); }
    bool isDazozeving() const { return m_isDazozeving; }
    void setDazozeving(bool isDazozeving) { change(m_isDazozeving, isDazozeving); }
    bool isActive() const { return m_isActive; }
    void setActive(bool isActive) { change(m_isActive, isActive); }

signals:
    // The other properties are bound to it.
    void deviceChanged();
    void changed();
    void dazozev();
    void menuWanted(QQuickItem *button);
    void editingFinished();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    class Bar;

    template <typename Value> void change(Value &member, const Value &value)
    {
        if (member == value)
            return;
        member = value;
        showParts();
        emit changed();
    }
    qreal zoomed(qreal length) const { return qRound(length * m_zoom); }
    void makeParts();
    void showParts();
    void showSessions();
    void showProgress();
    void paint();
    void arrange();

    DeviceViewModel m_device;
    qreal m_zoom = 1;
    bool m_showsPresence = true;
    bool m_isEditing = false;
    bool m_isDazozeving = false;
    bool m_isActive = false;

    QQuickHoverHandler *m_pointer = nullptr;
    QQuickTapHandler *m_taps = nullptr;
    DevicePicture *m_picture = nullptr;
    // Only for a device that has any.
    QQuickRectangle *m_sessions = nullptr;
    LumoText *m_sessionsText = nullptr;
    CircularProgressIndicator *m_progress = nullptr;
    Bar *m_bar = nullptr;
    PresenceDot *m_presence = nullptr;
    DeviceNameLabel *m_name = nullptr;
    TrailingButton *m_more = nullptr;
};
