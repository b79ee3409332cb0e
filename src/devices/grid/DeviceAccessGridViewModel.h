#pragma once

#include "devices/list/DeviceAccessListener.h"
#include "devices/list/DevicePages.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QSizeF>

class DeviceAccessModel;
class StorageManager;

// The device list as a grid of cards: one that scrolls, or pages that fit the space there is.
class DeviceAccessGridViewModel : public QObject, public DeviceAccessListener, public Shared<DeviceAccessGridViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(DevicePages *pages READ pages CONSTANT)
    Q_PROPERTY(bool isScrollable READ isScrollable NOTIFY changed)
    Q_PROPERTY(double cardZoom READ cardZoom NOTIFY changed)
    Q_PROPERTY(bool canIncreaseZoom READ canIncreaseZoom NOTIFY changed)
    Q_PROPERTY(bool canDecreaseZoom READ canDecreaseZoom NOTIFY changed)
public:
    DeviceAccessGridViewModel(DeviceAccessModel &devices, StorageManager &preferences);

    DevicePages *pages() { return &m_pages; }
    bool isScrollable() const { return m_isScrollable; }
    double zoomLevel() const { return m_zoomLevel; }
    // A page shows its cards whole, though they may be smaller then.
    double cardZoom() const;
    bool canIncreaseZoom() const { return m_zoomLevel < 2; }
    bool canDecreaseZoom() const { return m_zoomLevel > 1; }

    // The space that the cards have.
    Q_INVOKABLE void setViewSize(double width, double height);
    Q_INVOKABLE void setGridScrollable(bool isScrollable);
    Q_INVOKABLE void increaseZoom();
    Q_INVOKABLE void decreaseZoom();

    void deviceAccessModelChanged(const DeviceAccessModel &model, Change change) override;
    void initDeviceList() override;

signals:
    void changed();

private:
    void setZoom(double zoomLevel);
    void decideScrollable();
    int devicesPerGridPage() const;

    DeviceAccessModel &m_devices;
    StorageManager &m_preferences;
    DevicePages m_pages;
    bool m_isScrollable = true;
    // The number of devices decides, and there are none yet.
    bool m_scrollableIsOpen = false;
    double m_zoomLevel = 1;
    QSizeF m_viewSize{800, 500};
};
