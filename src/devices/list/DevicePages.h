#pragma once

#include "DeviceAccessListener.h"
#include "DeviceListModel.h"

#include <QObject>
#include <QTimer>
#include <QtQml/qqmlregistration.h>

#include <optional>

// A device list cut into pages, with the rows of the one that is shown, and what a footer says about it.
//
// It also keeps the device that the keyboard is at. That belongs to a device, not to a row: it moves with it, and when the
// device leaves the page, the keyboard is at none.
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
    Q_PROPERTY(int focusedRow READ focusedRow NOTIFY rowsChanged)
    Q_PROPERTY(DeviceViewModel focusedDevice READ focusedDevice NOTIFY rowsChanged)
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

    // The row of the device that the keyboard is at, or -1.
    int focusedRow() const { return m_focusedRow; }
    // Without any text when there is none.
    DeviceViewModel focusedDevice() const { return m_rows.items().value(m_focusedRow); }
    Q_INVOKABLE void focusDevice(const QString &uuid);
    // To another row, as far as there are any.
    Q_INVOKABLE void focusRow(int row);
    Q_INVOKABLE bool isShown(const QString &uuid) const;

    // While a pointer is down on the rows, and until a double click would have ended, the host's news wait. So a press
    // reaches the device that stood there, whatever arrives meanwhile.
    Q_INVOKABLE void setPressed(bool isPressed);
    // What has waited for the press that opens a device's menu waits on until that closes: the menu would move along.
    Q_INVOKABLE void setMenuOpen(bool isOpen);
    // When the view with the rows goes.
    Q_INVOKABLE void forgetPress();

signals:
    void changed();
    // Other devices, or in another order; or the keyboard is at another one.
    void rowsChanged();
    // Another page, or the answer to another question: it's read from its start.
    void opened();

private:
    using Change = DeviceAccessListener::Change;

    QList<DeviceViewModel> currentDevices() const;
    QString getPageLabel() const;
    void keepIndexInRange();
    void updateRows(Change change);
    void updateRowsLater(Change change);
    bool waitsForMenu() const;
    void followFocusedDevice();

    DeviceListModel m_rows;
    QList<DeviceViewModel> m_devices;
    int m_pageSize;
    int m_currentPageIndex = 0;
    bool m_alwaysCounted = false;

    QString m_focusedUuid;
    int m_focusedRow = -1;

    bool m_isPressed = false;
    bool m_isMenuOpen = false;
    QTimer m_afterPress;
    std::optional<Change> m_waiting;
};
