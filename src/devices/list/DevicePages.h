#pragma once

#include "DeviceAccessListener.h"
#include "DeviceListModel.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// A device list cut into pages, with the rows of the one that is shown, and what a footer says about it.
class DevicePages : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The models of the device list have it")
    Q_PROPERTY(DeviceListModel *devices READ devices CONSTANT)
    Q_PROPERTY(int totalPages READ totalPages NOTIFY changed)
    Q_PROPERTY(int currentPage READ currentPage NOTIFY changed)
    Q_PROPERTY(bool showPageCounter READ showPageCounter NOTIFY changed)
    Q_PROPERTY(QString footerText READ footerText NOTIFY changed)
    Q_PROPERTY(QString editingDeviceUuid READ editingDeviceUuid NOTIFY editingDeviceUuidChanged)
public:
    // Without a page size everything is on one page.
    explicit DevicePages(int pageSize = 0, QObject *parent = nullptr);

    DeviceListModel *devices() { return &m_rows; }
    int deviceCount() const { return int(m_devices.size()); }
    int totalPages() const;
    int currentPageIndex() const { return m_currentPageIndex; }
    // Counted from 1, as people do.
    int currentPage() const { return m_currentPageIndex + 1; }
    bool showPageCounter() const;
    QString footerText() const;

    const QList<DeviceViewModel> &allDevices() const { return m_devices; }
    void setDevices(const QList<DeviceViewModel> &devices, DeviceAccessListener::Change change);
    int pageSize() const { return m_pageSize; }
    void setPageSize(int pageSize);
    // The page counter shows even for a single page.
    void setAlwaysCounted(bool alwaysCounted);

    // Counted from 0.
    Q_INVOKABLE void updateCurrentPageIndex(int index);
    Q_INVOKABLE void pageBack() { updateCurrentPageIndex(m_currentPageIndex - 1); }
    Q_INVOKABLE void pageNext() { updateCurrentPageIndex(m_currentPageIndex + 1); }

    // The device whose name is being changed; empty for none. Its row stays where it is until that has ended, though the
    // new name may ask for another place, or not fit the filters.
    const QString &editingDeviceUuid() const { return m_editingDeviceUuid; }
    Q_INVOKABLE void updateEditingDeviceUuid(const QString &uuid);

signals:
    void changed();
    void editingDeviceUuidChanged();

private:
    QList<DeviceViewModel> withEditedInPlace(QList<DeviceViewModel> devices) const;
    QList<DeviceViewModel> currentDevices() const;
    QString getPageLabel() const;
    void keepIndexInRange();

    DeviceListModel m_rows;
    // As they were given, and as they are shown.
    QList<DeviceViewModel> m_listed;
    QList<DeviceViewModel> m_devices;
    QString m_editingDeviceUuid;
    int m_pageSize;
    int m_currentPageIndex = 0;
    bool m_alwaysCounted = false;
};
