#pragma once

#include "shell/base/KeyedListModel.h"

#include <QPointer>
#include <QtQml/qqmlregistration.h>

class DeviceFilter;

struct FilterValue
{
    QString value;
    bool isApplied = false;

    friend bool operator==(const FilterValue &, const FilterValue &) = default;
};

// What the menu of a filter lists, while it is open: `value`, the `text` to show and whether it `isApplied`.
class FilterValuesModel : public KeyedListModel<FilterValue>
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DeviceFilter *filter READ filter WRITE setFilter NOTIFY filterChanged REQUIRED)
    Q_PROPERTY(QString searchText READ searchText WRITE setSearchText NOTIFY searchTextChanged)
public:
    enum Role { ValueRole = Qt::UserRole, TextRole, IsAppliedRole };

    explicit FilterValuesModel(QObject *parent = nullptr);

    DeviceFilter *filter() const { return m_filter; }
    void setFilter(DeviceFilter *filter);
    // Narrows what the host offers. Typed values are all shown: the same field takes new ones.
    const QString &searchText() const { return m_searchText; }
    void setSearchText(const QString &text);

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void filterChanged();
    void searchTextChanged();

protected:
    QString key(const FilterValue &value) const override { return value.value; }

private:
    void update();

    QPointer<DeviceFilter> m_filter;
    QString m_searchText;
};
