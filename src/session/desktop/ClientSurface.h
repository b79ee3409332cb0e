#pragma once

#include "session/windows/DesktopWindowModel.h"

#include <QQuickItem>
#include <QQuickWindow>

// The room that the window has for the remote desktop. Tells its size on every layout.
class ClientSurface : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DesktopWindowModel *windowModel MEMBER m_windowModel REQUIRED)

public:
    using QQuickItem::QQuickItem;

protected:
    void componentComplete() override
    {
        QQuickItem::componentComplete();
        report();
    }
    void geometryChange(const QRectF &geometry, const QRectF &old) override
    {
        QQuickItem::geometryChange(geometry, old);
        report();
    }
    void itemChange(ItemChange change, const ItemChangeData &data) override
    {
        if (change == ItemDevicePixelRatioHasChanged || change == ItemSceneChange)
            report();
        QQuickItem::itemChange(change, data);
    }

private:
    void report()
    {
        // Before its layout it has none.
        if (isComponentComplete() && window() && !size().isEmpty())
            m_windowModel->updateClientSize(width(), height(), window()->effectiveDevicePixelRatio());
    }

    DesktopWindowModel *m_windowModel = nullptr;
};
