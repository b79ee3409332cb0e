#pragma once

#include "DeviceFilter.h"
#include "FilterOption.h"
#include "SelectedFiltersModel.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <array>
#include <memory>

class SignInModel;
class StorageManager;

// What the user narrows the device list by, kept for the next time. The host does the filtering: the device list hears of
// `applied` and asks it.
class DeviceFilters : public QObject, public Shared<DeviceFilters>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QVariantList all READ allObjects CONSTANT)
    Q_PROPERTY(SelectedFiltersModel *selected READ selected CONSTANT)
    Q_PROPERTY(bool hasSelected READ hasSelected NOTIFY changed)
public:
    DeviceFilters(BinaryMessenger &host, const SignInModel &account, StorageManager &preferences);

    const SignInModel &account() const { return m_account; }

    // One object for each option, in their order.
    const QList<DeviceFilter *> &all() const { return m_all; }
    // Those that the user has chosen, in the order of choosing.
    SelectedFiltersModel *selected() const { return m_selected; }
    bool hasSelected() const { return !m_selectedFilterOptions.isEmpty(); }
    const QList<FilterOption::Value> &selectedFilterOptions() const { return m_selectedFilterOptions; }
    const QStringList &appliedFilters(FilterOption::Value option) const { return m_appliedFilters.at(option); }
    const QStringList &editableFilters(FilterOption::Value option) const { return m_editableFilters.at(option); }
    const QStringList &filterOptionValues(FilterOption::Value option) const { return m_filterOptionValues.at(option); }
    // Whether any of them has a value.
    bool isFiltered() const;
    // As the host takes them.
    QVariantList fields() const;

    // Takes over what was stored. Nobody is asked for devices.
    void restore();
    // Chooses an option, or forgets it with all its values.
    void setFilters(FilterOption::Value option);
    // With `reset`, every other option loses its values.
    void updateAppliedFilters(FilterOption::Value option, const QStringList &values, bool reset = false);
    void saveEditableFilters(FilterOption::Value option, const QStringList &values);
    // Asks the host which values it has to offer.
    void updateFilterValues();
    // With the account: the next one may be somebody else's. Nobody is asked for devices.
    void forget();

signals:
    void changed();
    // Other values count from now on.
    void applied();

private:
    using TextsByFilter = std::array<QStringList, FilterOption::None>;

    QVariantList allObjects() const { return QVariant::fromValue(m_all).toList(); }
    // A console knows none.
    void forgetPresenceOfConsole();
    void setApplied(FilterOption::Value option, const QStringList &values);
    void updateFilterValues(FilterOption::Value option);

    const SignInModel &m_account;
    StorageManager &m_preferences;
    MethodChannel m_toHost;
    QList<DeviceFilter *> m_all;
    SelectedFiltersModel *m_selected;
    QList<FilterOption::Value> m_selectedFilterOptions;
    TextsByFilter m_appliedFilters;
    TextsByFilter m_editableFilters;
    TextsByFilter m_filterOptionValues;
    // The last question for them.
    std::unique_ptr<QObject> m_question;
};
