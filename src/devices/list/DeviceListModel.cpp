#include "DeviceListModel.h"

QVariant DeviceListModel::data(const QModelIndex &index, int role) const
{
    if (!index.isValid() || role != Qt::UserRole)
        return {};
    return QVariant::fromValue(items().at(index.row()));
}

QHash<int, QByteArray> DeviceListModel::roleNames() const
{
    return {{Qt::UserRole, "device"}};
}

void DeviceListModel::push(const QList<DeviceViewModel> &devices)
{
    const int before = count();
    follow(devices);
    if (count() != before)
        emit countChanged();
}

void DeviceListModel::show(const QList<DeviceViewModel> &devices)
{
    const int before = count();
    replace(devices);
    if (count() != before)
        emit countChanged();
}
