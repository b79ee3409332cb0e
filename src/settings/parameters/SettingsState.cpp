#include "SettingsState.h"

#include <algorithm>
#include <iterator>

QList<SettingsParameters::Parameter> SettingsState::filteredParams() const
{
    if (filterString.isEmpty())
        return params.list();
    const QString part = filterString.toLower();
    QList<SettingsParameters::Parameter> found;
    std::copy_if(params.list().begin(), params.list().end(), std::back_inserter(found),
                 [&part](const SettingsParameters::Parameter &each) { return each->name.toLower().contains(part); });
    return found;
}
