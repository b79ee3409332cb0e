#include "SettingsPageState.h"

#include "settings/parameters/ParameterList.h"

using SettingsCategories::Category;

void SettingsPageState::componentComplete()
{
    connect(m_requests, &SettingsRequest::asked, this, &SettingsPageState::takeRequest);
    connect(m_settings, &SettingsCubit::stateChanged, this, &SettingsPageState::followReadiness);
    emit categoriesChanged();
    takeRequest();
}

QList<int> SettingsPageState::categories() const
{
    QList<int> categories;
    for (const Category category : SettingCategory::all(m_type)) {
        if (category != SettingsCategories::Account || m_hasAccount)
            categories.append(category);
    }
    return categories;
}

bool SettingsPageState::isWaiting() const
{
    return m_isOpening
        || (m_type == SettingsType::Inbound && m_category != SettingsCategories::None
            && !m_settings->state().configReady);
}

bool SettingsPageState::hasLocked() const
{
    return !isApplication() && m_category != SettingsCategories::None && m_settings->hasLocked();
}

void SettingsPageState::takeRequest()
{
    const Category category = m_requests->currentCategory();
    // Another page's, which is about to open.
    if (category == SettingsCategories::None || SettingCategory::type(category) != m_type)
        return;
    m_requests->takeCategory();
    // First, so that the page's search field shows it from the start.
    if (!isApplication()) {
        if (const std::optional<QString> filter = m_requests->takeFilter())
            m_settings->setFilter(*filter);
    }
    if (category != m_category)
        select(category);
}

void SettingsPageState::select(Category category)
{
    // What was typed on the page that goes is written first, and the new one comes once its parameters are asked for.
    m_isOpening = true;
    show(category);
    m_settings->initConfig();
    m_settings->loadParams(parameterNames(category));
    m_isOpening = false;
    emit waitingChanged();
}

void SettingsPageState::back()
{
    show(SettingsCategories::None);
    if (!isApplication())
        m_settings->setFilter();
}

void SettingsPageState::followReadiness()
{
    if (m_type == SettingsType::Inbound && m_settings->state().configReady == false)
        show(SettingsCategories::None);
    emit waitingChanged();
}

void SettingsPageState::show(Category category)
{
    if (category == m_category)
        return;
    m_lastCategory = std::exchange(m_category, category);
    emit waitingChanged();
    emit categoryChanged();
}
