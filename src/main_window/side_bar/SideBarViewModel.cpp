#include "SideBarViewModel.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "platform/storage/StorageManager.h"

namespace {

const QString collapsedKey = QStringLiteral("collapsedSideBar");

} // namespace

SideBarViewModel::SideBarViewModel(StorageManager &preferences)
    : m_preferences(preferences), m_collapsed(preferences.getBool(collapsedKey).value_or(false))
{
    connect(this, &SideBarViewModel::collapsedChanged, this, &SideBarViewModel::toggleTitleChanged);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this,
            &SideBarViewModel::toggleTitleChanged);
}

QString SideBarViewModel::toggleTitle() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    return m_collapsed ? texts.side_bar_expand() : texts.side_bar_collapse();
}

void SideBarViewModel::toggleCollapsed()
{
    m_collapsed = !m_collapsed;
    m_preferences.setBool(collapsedKey, m_collapsed);
    emit collapsedChanged();
}

void SideBarViewModel::toggle(ExpandableSidebarPage::Page page)
{
    expand(page == m_expandedPage ? ExpandableSidebarPage::None : page);
}

void SideBarViewModel::expand(ExpandableSidebarPage::Page page)
{
    if (page == m_expandedPage)
        return;
    m_expandedPage = page;
    emit expandedPageChanged();
}
