#pragma once

#include "shell/base/KeyedListModel.h"

#include <QtQml/qqmlregistration.h>

class DeviceAccessModel;
class DeviceFilter;

// The filters that the user has chosen. The only role is `filter`.
class SelectedFiltersModel : public KeyedListModel<DeviceFilter *>
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("DeviceAccessModel has it")
public:
    explicit SelectedFiltersModel(DeviceAccessModel *devices);

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "filter"}}; }

protected:
    QString key(DeviceFilter *const &filter) const override;

private:
    void update();

    DeviceAccessModel &m_devices;
};
