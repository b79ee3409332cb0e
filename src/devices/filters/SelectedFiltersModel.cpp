#include "SelectedFiltersModel.h"

#include "DeviceFilter.h"

#include "devices/list/DeviceAccessModel.h"

SelectedFiltersModel::SelectedFiltersModel(DeviceAccessModel *devices) : KeyedListModel(devices), m_devices(*devices)
{
    connect(devices, &DeviceAccessModel::filtersChanged, this, &SelectedFiltersModel::update);
}

QVariant SelectedFiltersModel::data(const QModelIndex &index, int role) const
{
    if (!index.isValid() || role != Qt::UserRole)
        return {};
    return QVariant::fromValue(items().at(index.row()));
}

QString SelectedFiltersModel::key(DeviceFilter *const &filter) const
{
    return filter->name();
}

void SelectedFiltersModel::update()
{
    QList<DeviceFilter *> filters;
    for (const FilterOption::Value option : m_devices.selectedFilterOptions())
        filters.append(m_devices.filters().at(option));
    follow(filters);
}
