#include "SideBarEntry.h"

#include "AppPagesNavigation.h"

#include "l10n/AppLocalizations.h"
#include "shell/host_services/PortalModel.h"
#include "shell/navigation/AppNavigationViewModel.h"

#include <algorithm>

SideBarEntry::SideBarEntry(const SideBarRow &row, const SideBarContext &context, QList<SideBarEntry *> pages,
                           QObject *parent)
    : QObject(parent), m_row(row), m_context(context), m_pages(std::move(pages))
{
}

QString SideBarEntry::title() const
{
    // Only testers see an entry without a text of the catalogue.
    return m_row.title ? (AppLocalizations::current().*m_row.title)() : QStringLiteral("Test Features");
}

bool SideBarEntry::isSelected() const
{
    const AppNavigationViewModel &navigation = m_context.navigation;
    if (m_row.devicesPage)
        return navigation.currentPage() == AppPages::DeviceAccess && navigation.daExtraPage() == m_row.devicesPage;
    if (m_row.opens == ExpandableSidebarPage::Settings)
        return navigation.isSettingsPages();
    return m_row.page == navigation.currentPage();
}

bool SideBarEntry::hasPages() const
{
    return std::any_of(m_pages.cbegin(), m_pages.cend(), std::mem_fn(&SideBarEntry::isOffered));
}

QVariantList SideBarEntry::objects(const QList<SideBarEntry *> &entries)
{
    QVariantList objects;
    for (SideBarEntry *entry : entries)
        objects.append(QVariant::fromValue(entry));
    return objects;
}

void SideBarEntry::open()
{
    if (m_row.opens == ExpandableSidebarPage::Devices)
        m_context.taps.onDevicesSectionTap();
    else if (m_row.opens == ExpandableSidebarPage::Settings)
        m_context.taps.onSettingsSectionTap();
    else if (m_row.devicesPage)
        m_context.taps.onDaExtraPageTap(*m_row.devicesPage);
    else if (m_row.website)
        (m_context.portal.*m_row.website)();
    else if (m_row.page)
        // The statistics have no interest in the testers.
        m_context.taps.onPageTap(*m_row.page, m_row.page != AppPages::TestFeatures);
}
