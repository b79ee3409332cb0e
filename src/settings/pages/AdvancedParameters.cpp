#include "AdvancedParameters.h"

#include <algorithm>

void AdvancedParameters::setSettings(SettingsCubit *settings)
{
    if (settings == m_settings)
        return;
    m_settings = settings;
    connect(settings, &SettingsCubit::stateChanged, this, &AdvancedParameters::follow);
    follow();
    emit settingsChanged();
}

void AdvancedParameters::follow()
{
    const SettingsState &state = m_settings->state();
    // What is there before the first answer is another page's.
    if (state.isLoading && isEmpty())
        return;
    if (state.params == m_shown.params && state.filterString == m_shown.filterString)
        return;
    m_shown = state;

    std::vector<std::pair<QString, SettingsParameters::Parameter>> sorted;
    for (const SettingsParameters::Parameter &parameter : state.filteredParams())
        sorted.emplace_back(parameter->name.toLower(), parameter);
    std::stable_sort(sorted.begin(), sorted.end(), [](const auto &a, const auto &b) { return a.first < b.first; });
    QList<SettingsParameters::Parameter> parameters;
    parameters.reserve(qsizetype(sorted.size()));
    for (const auto &[name, parameter] : sorted)
        parameters.append(parameter);
    KeyedListModel::follow(parameters);
    emit settingsChanged();
}

QVariant AdvancedParameters::data(const QModelIndex &index, int role) const
{
    return role == Name ? items().at(index.row())->name : QVariant();
}
