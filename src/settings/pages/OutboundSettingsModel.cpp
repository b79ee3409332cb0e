#include "OutboundSettingsModel.h"

#include "shell/navigation/AppNavigationViewModel.h"

OutboundSettingsModel::OutboundSettingsModel(AppNavigationViewModel &navigation)
{
    connect(this, &SettingsRequest::asked, this, [this] {
        if (m_currentPage == AppPages::AppSettings || m_currentPage == AppPages::OutboundSettings)
            m_remembered.insert(*m_currentPage, currentCategory());
    });
    navigation.addListener(this);
}

void OutboundSettingsModel::currentPageChanged(AppPages::Page page)
{
    m_currentPage = page;
    offer(m_remembered.value(page, SettingsCategories::None));
}
