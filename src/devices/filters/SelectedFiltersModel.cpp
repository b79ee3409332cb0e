/*
 * Lists the filters the user has chosen: each changed signal of DeviceFilters rebuilds the list,
 * which goes to follow(), with a filter's name as its key.
 */
#include "SelectedFiltersModel.h"

#include "DeviceFilters.h"

SelectedFiltersModel::SelectedFiltersModel(DeviceFilters *filters) : KeyedListModel(filters), m_filters(*filters)
{
    connect(filters, &DeviceFilters::changed, this, &SelectedFiltersModel::update);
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
    // The rows take the order of selectedFilterOptions().
    for (const FilterOption::Value option : m_filters.selectedFilterOptions())
        filters.append(m_filters.all().at(option));
    follow(filters);
}
