#include "OutboundSettingsModel.h"

#include "shell/navigation/AppNavigationViewModel.h"

OutboundSettingsModel::OutboundSettingsModel(AppNavigationViewModel &navigation)
{
    navigation.addListener(this);
}

void OutboundSettingsModel::setCurrentCategory(Category category, const std::optional<QString> &filter)
{
    if (m_currentPage == AppPages::AppSettings || m_currentPage == AppPages::OutboundSettings)
        m_remembered.insert(*m_currentPage, category);
    SettingsRequest::setCurrentCategory(category, filter);
}

void OutboundSettingsModel::currentPageChanged(AppPages::Page page)
{
    m_currentPage = page;
    offer(m_remembered.value(page, SettingsCategories::None));
}
