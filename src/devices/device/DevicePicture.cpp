#include "DevicePicture.h"

#include "lumo_theme/icons/LumoIcon.h"
#include "widgets/layouts/Parts.h"

#include <private/qquickimage_p.h>

void DevicePicture::setDevice(const DeviceViewModel &device)
{
    if (device == m_device)
        return;
    m_device = device;
    showParts();
    emit changed();
}

void DevicePicture::setDrawingSize(qreal size)
{
    if (size == m_drawingSize)
        return;
    m_drawingSize = size;
    showParts();
    emit changed();
}

void DevicePicture::setDrawingColor(const QColor &color)
{
    if (color == m_drawingColor)
        return;
    m_drawingColor = color;
    showParts();
    emit changed();
}

void DevicePicture::componentComplete()
{
    QQuickItem::componentComplete();
    showParts();
}

void DevicePicture::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        arrange();
}

void DevicePicture::showParts()
{
    if (!isComponentComplete())
        return;
    const bool isScreen = m_device.selectedPreview() == DeviceScreenPreview::Thumbnail;
    const QString screen = isScreen ? m_device.thumbnail().source() : QString();
    const bool isNew = !screen.isEmpty() && !m_screen;
    if (isNew) {
        m_screen = Parts::make<QQuickImage>(*this);
        m_screen->setFillMode(QQuickImage::PreserveAspectFit);
        connect(m_screen, &QQuickItem::implicitWidthChanged, this, &DevicePicture::arrange);
        connect(m_screen, &QQuickItem::implicitHeightChanged, this, &DevicePicture::arrange);
    }
    if (m_screen) {
        m_screen->setVisible(!screen.isEmpty());
        m_screen->setSourceSize(size().toSize());
        m_screen->setSource(QUrl(screen));
        if (isNew)
            Parts::complete(*m_screen);
    }

    if (screen.isEmpty() && !m_drawing)
        m_drawing = new LumoIcon(this);
    if (m_drawing) {
        static const QString drawings[] = {QStringLiteral("icn_server_list"), QStringLiteral("thumbnail_desktop"),
                                           QStringLiteral("thumbnail_phone"), QStringLiteral("thumbnail_laptop")};
        m_drawing->setVisible(screen.isEmpty());
        m_drawing->setSvgAsset(drawings[m_device.selectedPreview()]);
        m_drawing->setSize(m_drawingSize);
        m_drawing->setColor(m_drawingColor);
    }
    arrange();
}

void DevicePicture::arrange()
{
    if (m_drawing)
        m_drawing->setPosition(Parts::centred(*m_drawing, size()));
    if (!m_screen)
        return;
    m_screen->setSourceSize(size().toSize());
    // Never larger than it is.
    m_screen->setSize({qMin(m_screen->implicitWidth(), width()), qMin(m_screen->implicitHeight(), height())});
    m_screen->setPosition(Parts::centred(*m_screen, size()));
}
