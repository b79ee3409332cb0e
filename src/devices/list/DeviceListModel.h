#pragma once

#include "DeviceViewModel.h"

#include "shell/base/KeyedListModel.h"

#include <QtQml/qqmlregistration.h>

// Devices as rows. The only role is `device`, the record.
class DeviceListModel : public KeyedListModel<DeviceViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The models of the device list have it")
    Q_PROPERTY(int count READ count NOTIFY countChanged)
public:
    using KeyedListModel::KeyedListModel;

    int count() const { return rowCount(); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

    // A list that the host pushed: rows stay with their devices.
    void push(const QList<DeviceViewModel> &devices);
    // One that the user asked for: rows stay where they are.
    void show(const QList<DeviceViewModel> &devices);

signals:
    void countChanged();

protected:
    QString key(const DeviceViewModel &device) const override { return device.uuid(); }
};
