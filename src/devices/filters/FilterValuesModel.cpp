#include "FilterValuesModel.h"

#include "DeviceFilter.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

FilterValuesModel::FilterValuesModel(QObject *parent) : KeyedListModel(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this,
            [this] { announceAll({TextRole}); });
}

void FilterValuesModel::setFilter(DeviceFilter *filter)
{
    if (m_filter == filter)
        return;
    if (m_filter)
        disconnect(m_filter, nullptr, this, nullptr);
    m_filter = filter;
    if (filter)
        connect(filter, &DeviceFilter::changed, this, &FilterValuesModel::update);
    update();
    emit filterChanged();
}

void FilterValuesModel::setSearchText(const QString &text)
{
    if (m_searchText == text)
        return;
    m_searchText = text;
    update();
    emit searchTextChanged();
}

void FilterValuesModel::update()
{
    QList<FilterValue> values;
    if (m_filter) {
        const QString search = m_filter->option() == FilterOption::Name ? QString() : m_searchText;
        const QStringList all = m_filter->values();
        for (const QString &value : all) {
            if (value.contains(search, Qt::CaseInsensitive))
                values.append({value, m_filter->appliedValues().contains(value)});
        }
    }
    follow(values);
}

QVariant FilterValuesModel::data(const QModelIndex &index, int role) const
{
    if (!index.isValid())
        return {};
    const FilterValue &value = items().at(index.row());
    switch (role) {
    case ValueRole:
        return value.value;
    case TextRole:
        if (m_filter->option() != FilterOption::Status)
            return value.value;
        return index.row() == 0 ? AppLocalizations::current().da_presence_online()
                                : AppLocalizations::current().da_presence_offline();
    case IsAppliedRole:
        return value.isApplied;
    }
    return {};
}

QHash<int, QByteArray> FilterValuesModel::roleNames() const
{
    return {{ValueRole, "value"}, {TextRole, "text"}, {IsAppliedRole, "isApplied"}};
}
