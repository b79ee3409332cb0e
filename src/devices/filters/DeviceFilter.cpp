#include "DeviceFilter.h"

#include "DeviceFilters.h"

#include "account/SignInModel.h"
#include "devices/list/PresenceState.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/base/EnumName.h"

DeviceFilter::DeviceFilter(DeviceFilters &filters, FilterOption::Value option)
    : QObject(&filters), m_filters(filters), m_option(option)
{
    connect(&filters, &DeviceFilters::changed, this, &DeviceFilter::changed);
    connect(&filters.account(), &SignInModel::changed, this, &DeviceFilter::changed);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DeviceFilter::titleChanged);
}

QString DeviceFilter::name() const
{
    return enumName(m_option);
}

QString DeviceFilter::title() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (m_option) {
    case FilterOption::Name:
        return texts.file_manager_name();
    case FilterOption::Status:
        return texts.file_manager_status();
    case FilterOption::Os:
        return texts.da_list_option_os();
    case FilterOption::ServerVersion:
        return texts.da_list_option_version();
    case FilterOption::None:
        break;
    }
    return {};
}

QString DeviceFilter::menuText() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (m_option) {
    case FilterOption::Name:
        return texts.da_filter_option_name();
    case FilterOption::Status:
        return texts.da_filter_option_status();
    case FilterOption::Os:
        return texts.da_filter_option_os();
    case FilterOption::ServerVersion:
        return texts.da_filter_option_server_version();
    case FilterOption::None:
        break;
    }
    return {};
}

bool DeviceFilter::isOffered() const
{
    return m_option != FilterOption::Status || !m_filters.account().isKelSignedIn();
}

bool DeviceFilter::isSelected() const
{
    return m_filters.selectedFilterOptions().contains(m_option);
}

const QStringList &DeviceFilter::appliedValues() const
{
    return m_filters.appliedFilters(m_option);
}

QString DeviceFilter::appliedText() const
{
    return appliedValues().join(QLatin1StringView(" | "));
}

QStringList DeviceFilter::values() const
{
    if (m_option == FilterOption::Status)
        return {enumName(PresenceState::Online), enumName(PresenceState::Offline)};
    QStringList values = m_option == FilterOption::Name ? m_filters.editableFilters(m_option)
                                                        : appliedValues() + m_filters.filterOptionValues(m_option);
    values.sort();
    values.removeDuplicates();
    return values;
}

void DeviceFilter::toggle()
{
    m_filters.setFilters(m_option);
}

void DeviceFilter::toggleValue(const QString &value)
{
    if (value.isEmpty())
        return;
    QStringList applied = appliedValues();
    const bool wasApplied = applied.removeAll(value) > 0;
    // A device has one presence.
    if (m_option == FilterOption::Status)
        applied.clear();
    if (!wasApplied)
        applied.append(value);
    if (m_option == FilterOption::Name) {
        applied.sort();
        QStringList typed = m_filters.editableFilters(m_option);
        if (!wasApplied && !typed.contains(value))
            typed.append(value);
        typed.sort();
        m_filters.saveEditableFilters(m_option, typed);
    }
    m_filters.updateAppliedFilters(m_option, applied);
}

void DeviceFilter::removeValue(const QString &value)
{
    QStringList typed = m_filters.editableFilters(m_option);
    typed.removeAll(value);
    m_filters.saveEditableFilters(m_option, typed);
    QStringList applied = appliedValues();
    if (applied.removeAll(value) > 0)
        m_filters.updateAppliedFilters(m_option, applied);
}
