#pragma once

#include "ListColumnsModel.h"

#include "devices/list/DeviceAccessListener.h"
#include "devices/list/DevicePages.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

class DeviceAccessModel;
class SignInModel;
class StorageManager;

// The device list as a table: its pages and its columns.
class DeviceAccessListViewModel : public QObject, public DeviceAccessListener, public Shared<DeviceAccessListViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(DevicePages *pages READ pages CONSTANT)
    Q_PROPERTY(ListColumnsModel *columns READ columns CONSTANT)
    Q_PROPERTY(ListColumnsModel *columnChoice READ columnChoice CONSTANT)
    Q_PROPERTY(int devicesPerPage READ devicesPerPage NOTIFY changed)
public:
    DeviceAccessListViewModel(DeviceAccessModel &devices, SignInModel &account, StorageManager &preferences);

    DevicePages *pages() { return &m_pages; }
    // The table's columns.
    ListColumnsModel *columns() { return &m_columns; }
    // All columns in their order, for the menu that chooses and orders them; it shows those that are offered.
    ListColumnsModel *columnChoice() { return &m_columnChoice; }

    int devicesPerPage() const { return m_pages.pageSize(); }
    Q_INVOKABLE void setDevicesPerPage(qint64 count);
    Q_INVOKABLE void increaseDevicesPerPage() { setDevicesPerPage(devicesPerPage() + 1); }
    Q_INVOKABLE void decreaseDevicesPerPage() { setDevicesPerPage(devicesPerPage() - 1); }
    // Whether the rows of the page need more height than there is.
    Q_INVOKABLE void updateIsScrollable(bool isScrollable) { m_pages.setAlwaysCounted(isScrollable); }

    // Shows or hides a column.
    Q_INVOKABLE void setSelectedOptions(ListDisplayOptions::Value column);
    // For a drag: `newIndex` counts before the column is taken out. Nothing comes before the name.
    Q_INVOKABLE void updateOptionsOrder(int oldIndex, int newIndex);
    Q_INVOKABLE void resetOptions();

    // What a device's cell shows in a column that is plain text.
    Q_INVOKABLE static QString cellText(const DeviceViewModel &device, ListDisplayOptions::Value column);

    void deviceAccessModelChanged(const DeviceAccessModel &model, Change change) override;
    void initDeviceList() override;

signals:
    void changed();

private:
    bool isOffered(ListDisplayOptions::Value column) const;
    void restoreColumns();
    void updateColumns();
    void storeOptions();
    void storeOrder();

    DeviceAccessModel &m_devices;
    SignInModel &m_account;
    StorageManager &m_preferences;
    DevicePages m_pages;
    ListColumnsModel m_columns;
    ListColumnsModel m_columnChoice;
    // In the order of choosing, and in that of the table.
    QList<ListDisplayOptions::Value> m_listOptions;
    QList<ListDisplayOptions::Value> m_listOptionsOrder;
};
