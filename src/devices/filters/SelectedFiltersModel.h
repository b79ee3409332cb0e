#pragma once

#include "shell/base/KeyedListModel.h"

#include <QtQml/qqmlregistration.h>

class DeviceFilter;
class DeviceFilters;

// The filters that the user has chosen. The only role is `filter`.
class SelectedFiltersModel : public KeyedListModel<DeviceFilter *>
{
    Q_OBJECT
    QML_ANONYMOUS
public:
    explicit SelectedFiltersModel(DeviceFilters *filters);

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "filter"}}; }

protected:
    QString key(DeviceFilter *const &filter) const override;

private:
    void update();

    DeviceFilters &m_filters;
};
