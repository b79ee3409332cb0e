#include "DeviceFilters.h"

#include "account/SignInModel.h"
#include "platform/storage/StorageManager.h"
#include "shell/base/EnumName.h"

namespace {

const QString filterOptionsKey = QStringLiteral("serverUiFilterOptions");

QString appliedKey(FilterOption::Value option)
{
    return QStringLiteral("serverUiFilterBy%1Input").arg(enumName(option));
}

QString editableKey(FilterOption::Value option)
{
    return QStringLiteral("serverUiFilterBy%1EditableInput").arg(enumName(option));
}

void store(StorageManager &preferences, const QString &key, const QStringList &values)
{
    if (values.isEmpty())
        preferences.remove(key);
    else
        preferences.setStringList(key, values);
}

} // namespace

DeviceFilters::DeviceFilters(BinaryMessenger &host, const SignInModel &account, StorageManager &preferences)
    : m_account(account), m_preferences(preferences),
      m_toHost(host, QStringLiteral("com.ostrane.viewer/deviceAccessChannel")),
      m_selected(new SelectedFiltersModel(this))
{
    for (const FilterOption::Value option : FilterOption::all)
        m_all.append(new DeviceFilter(*this, option));
}

void DeviceFilters::restore()
{
    if (const std::optional<QStringList> names = m_preferences.getStringList(filterOptionsKey)) {
        m_selectedFilterOptions.clear();
        for (const QString &name : *names) {
            const std::optional<FilterOption::Value> option = enumNamed<FilterOption::Value>(name);
            if (option && *option != FilterOption::None && !m_selectedFilterOptions.contains(*option))
                m_selectedFilterOptions.append(*option);
        }
    }
    for (const FilterOption::Value option : std::as_const(m_selectedFilterOptions)) {
        if (const auto applied = m_preferences.getStringList(appliedKey(option)))
            m_appliedFilters[option] = *applied;
        if (const auto editable = m_preferences.getStringList(editableKey(option)))
            m_editableFilters[option] = *editable;
    }
    if (m_account.isKelSignedIn())
        m_selectedFilterOptions.removeAll(FilterOption::Status);
    forgetPresenceOfConsole();
    emit changed();
}

void DeviceFilters::forgetPresenceOfConsole()
{
    if (m_account.isKelSignedIn())
        m_appliedFilters[FilterOption::Status].clear();
}

bool DeviceFilters::isFiltered() const
{
    return std::any_of(m_appliedFilters.begin(), m_appliedFilters.end(),
                       [](const QStringList &values) { return !values.isEmpty(); });
}

QVariantList DeviceFilters::fields() const
{
    QVariantList fields;
    for (const FilterOption::Value option : FilterOption::all)
        fields.append(QVariant(values(int(option), QVariant(m_appliedFilters[option]).toList())));
    return fields;
}

void DeviceFilters::setFilters(FilterOption::Value option)
{
    if (m_selectedFilterOptions.removeAll(option) > 0) {
        updateAppliedFilters(option, {});
        saveEditableFilters(option, {});
    } else {
        m_selectedFilterOptions.append(option);
    }
    QStringList names;
    for (const FilterOption::Value selected : std::as_const(m_selectedFilterOptions))
        names.append(enumName(selected));
    m_preferences.setStringList(filterOptionsKey, names);
    emit changed();
}

void DeviceFilters::updateAppliedFilters(FilterOption::Value option, const QStringList &values, bool reset)
{
    for (const FilterOption::Value other : FilterOption::all) {
        if (reset && other != option)
            setApplied(other, {});
    }
    setApplied(option, values);
    forgetPresenceOfConsole();
    emit applied();
    emit changed();
}

void DeviceFilters::setApplied(FilterOption::Value option, const QStringList &values)
{
    m_appliedFilters[option] = values;
    store(m_preferences, appliedKey(option), values);
}

void DeviceFilters::saveEditableFilters(FilterOption::Value option, const QStringList &values)
{
    m_editableFilters[option] = values;
    store(m_preferences, editableKey(option), values);
    emit changed();
}

void DeviceFilters::forget()
{
    m_question.reset();
    m_selectedFilterOptions.clear();
    m_preferences.remove(filterOptionsKey);
    for (const FilterOption::Value option : FilterOption::all) {
        setApplied(option, {});
        saveEditableFilters(option, {});
        m_filterOptionValues[option].clear();
    }
    emit changed();
}

void DeviceFilters::updateFilterValues()
{
    m_question = std::make_unique<QObject>();
    updateFilterValues(FilterOption::Os);
}

// For the systems, then for the versions.
void DeviceFilters::updateFilterValues(FilterOption::Value option)
{
    const auto receive = [this, option](const MethodReply &reply) {
        if (reply.isSuccess()) {
            QStringList texts;
            reply.reader().readList([&](MessageReader &item) {
                if (item.nextType() == ValueType::String)
                    texts.append(item.readString());
            });
            if (m_filterOptionValues[option] != texts) {
                m_filterOptionValues[option] = texts;
                emit changed();
            }
        } else {
            qWarning("Failed to get options for: '%s filter: %s'.", qPrintable(enumName(option)),
                     qPrintable(reply.errorMessage()));
        }
        if (option == FilterOption::Os)
            updateFilterValues(FilterOption::ServerVersion);
    };
    m_toHost.call(QLatin1StringView("getValuesForFilterOption"), int(option), m_question.get(), receive);
}
