#pragma once

#include "devices/list/DeviceViewModel.h"

#include <QColor>
#include <QQuickItem>

class LumoIcon;
class QQuickImage;

// A device's screen as it was, or a drawing of the kind of device.
class DevicePicture : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DeviceViewModel device READ device WRITE setDevice NOTIFY changed)
    // Of the drawing.
    Q_PROPERTY(qreal drawingSize READ drawingSize WRITE setDrawingSize NOTIFY changed)
    Q_PROPERTY(QColor drawingColor READ drawingColor WRITE setDrawingColor NOTIFY changed)
public:
    using QQuickItem::QQuickItem;

    const DeviceViewModel &device() const { return m_device; }
    void setDevice(const DeviceViewModel &device);
    qreal drawingSize() const { return m_drawingSize; }
    void setDrawingSize(qreal size);
    const QColor &drawingColor() const { return m_drawingColor; }
    void setDrawingColor(const QColor &color);

signals:
    void changed();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void showParts();
    void arrange();

    DeviceViewModel m_device;
    qreal m_drawingSize = 24;
    QColor m_drawingColor;
    QQuickImage *m_screen = nullptr;
    LumoIcon *m_drawing = nullptr;
};
