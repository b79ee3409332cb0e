#include "SettingCategory.h"

#include "shell/base/EnumName.h"

#include <algorithm>

namespace {

using namespace SettingsCategories;
using namespace SettingsType;
using Texts = AppLocalizations;

// The settings, by subject. To add a page:
//   1. name it in SettingsCategories.h;
//   2. list its parameters in parameters/ParameterList.cpp, each with its control;
//   3. write its view, which gets the state of its settings as `settings`: a SettingsPageLayout with a ParameterSection
//      for each group of controls, in this module or a later one;
//   4. give it a row here: what its card says, and module and file of the view;
//   5. start the program and open it.
const SettingCategoryRow rows[] = {
    {.category = OutPrivacy,
     .type = Outbound,
     .title = &Texts::settings_privacy_header,
     .description = &Texts::settings_privacy_description,
     .icon = "lock",
     .color = "green",
     .page = "Settings/OutPrivacyPage"},
    {.category = OutPrinting,
     .type = Outbound,
     .title = &Texts::settings_printing,
     .description = &Texts::settings_printing_description,
     .icon = "printer",
     .color = "purple",
     .page = "Settings/OutPrintingPage"},
    {.category = Recording,
     .type = Outbound,
     .title = &Texts::settings_recording,
     .description = &Texts::settings_recording_description,
     .icon = "panoramaVariantOutline",
     .color = "yellow",
     .page = "Settings/RecordingPage"},
    {.category = OutTroubleshooting,
     .type = Outbound,
     .title = &Texts::settings_troubleshooting_title,
     .description = &Texts::settings_troubleshooting_desc,
     .icon = "selectionSearch",
     .color = "red",
     .page = "Settings/OutTroubleshootingPage"},
    {.category = OutProxy,
     .type = Outbound,
     .title = &Texts::settings_proxy_title,
     .description = &Texts::settings_proxy_desc,
     .icon = "arrowDecision",
     .color = "orange",
     .page = "Settings/OutProxyPage"},
    {.category = OutAdvanced,
     .type = Outbound,
     .title = &Texts::device_settings_advanced,
     .description = &Texts::settings_advanced_desc,
     .icon = "wrenchCog",
     .color = "blue",
     .page = "Settings/AdvancedPage",
     .trailing = "Settings/AdvancedSearchBar",
     .maxWidth = 780},

    {.category = Security,
     .type = Inbound,
     .title = &Texts::inbound_settings_security,
     .description = &Texts::inbound_settings_security_desc,
     .svg = "inbound_security_icon",
     .color = "red",
     .page = "Settings/SecurityPage"},
    {.category = Connections,
     .type = Inbound,
     .title = &Texts::inbound_settings_connections,
     .description = &Texts::inbound_settings_connections_desc,
     .icon = "humanGreetingProximity",
     .color = "green",
     .page = "Settings/DazozevionsPage"},
    {.category = InPrinting,
     .type = Inbound,
     .title = &Texts::settings_printing,
     .description = &Texts::inbound_settings_printing_desc,
     .icon = "printer",
     .color = "purple",
     .page = "Settings/InPrintingPage"},
    {.category = InTroubleshooting,
     .type = Inbound,
     .title = &Texts::settings_troubleshooting_title,
     .description = &Texts::settings_troubleshooting_desc,
     .icon = "selectionSearch",
     .color = "blue",
     .page = "Settings/InTroubleshootingPage"},
    {.category = InPrivacy,
     .type = Inbound,
     .title = &Texts::settings_privacy_header,
     .description = &Texts::inbound_settings_privacy_description,
     .icon = "key",
     .color = "orange",
     .page = "Settings/InPrivacyPage"},
    {.category = InProxy,
     .type = Inbound,
     .title = &Texts::settings_proxy_title,
     .description = &Texts::settings_proxy_desc,
     .icon = "arrowDecision",
     .color = "orange",
     .page = "Settings/InProxyPage"},
    {.category = UsersAndPerms,
     .type = Inbound,
     .title = &Texts::inbound_settings_users_header,
     .description = &Texts::inbound_settings_users_and_perms_desc,
     .icon = "accountLockOpen",
     .color = "blue",
     .page = "Settings/UsersAndPermsPage",
     .trailing = "Settings/AddUserPermissions",
     .navTitle = &Texts::inbound_settings_users_and_perms,
     .maxWidth = 780},
    {.category = InAdvanced,
     .type = Inbound,
     .title = &Texts::device_settings_advanced,
     .description = &Texts::settings_advanced_desc,
     .icon = "wrenchCog",
     .color = "blue",
     .page = "Settings/AdvancedPage",
     .trailing = "Settings/AdvancedSearchBar",
     .maxWidth = 780},

    {.category = Account,
     .type = Application,
     .title = &Texts::application_settings_account,
     .description = &Texts::application_settings_account_desc,
     .icon = "account",
     .color = "purple",
     .page = "SignIn/AccountSettingsUserProfile"},
    {.category = Appearance,
     .type = Application,
     .title = &Texts::settings_appearance,
     .description = &Texts::settings_appearance_description,
     .icon = "tableCog",
     .color = "blue",
     .page = "Settings/AppearancePage"},
    {.category = About,
     .type = Application,
     .title = &Texts::application_settings_about,
     .description = &Texts::application_settings_about_desc,
     .icon = "informationVariant",
     .color = "orange",
     .page = "Settings/AboutPage"},
    {.category = Help,
     .type = Application,
     .title = &Texts::application_settings_helpful_links,
     .description = &Texts::application_settings_helpful_links_desc,
     .icon = "link",
     .color = "green",
     .page = "Settings/HelpfulLinksPage"},
};

const SettingCategoryRow *rowOf(Category category)
{
    const auto row = std::find_if(std::begin(rows), std::end(rows),
                                  [category](const SettingCategoryRow &each) { return each.category == category; });
    return row == std::end(rows) ? nullptr : row;
}

QUrl view(const char *name)
{
    return *name ? QUrl(QStringLiteral("qrc:/Ostrane/%1.qml").arg(QLatin1StringView(name))) : QUrl();
}

} // namespace

SettingCategory::SettingCategory()
{
    connect(this, &QmlCatalogue::localeChanged, this, &SettingCategory::textsChanged);
    connect(this, &SettingCategory::categoryChanged, this, &SettingCategory::textsChanged);
}

Category SettingCategory::category() const
{
    return m_row ? m_row->category : SettingsCategories::None;
}

void SettingCategory::setCategory(Category category)
{
    if (category == this->category())
        return;
    m_row = rowOf(category);
    emit categoryChanged();
}

QString SettingCategory::name() const
{
    return m_row ? enumName(m_row->category) : QString();
}

QString SettingCategory::viewName() const
{
    return m_row && m_row->type == Application ? QStringLiteral("appSettings") : name();
}

QString SettingCategory::title() const
{
    return m_row ? (AppLocalizations::current().*m_row->title)() : QString();
}

QString SettingCategory::navTitle() const
{
    return m_row && m_row->navTitle ? (AppLocalizations::current().*m_row->navTitle)() : title();
}

QString SettingCategory::description() const
{
    return m_row ? (AppLocalizations::current().*m_row->description)() : QString();
}

QString SettingCategory::icon() const
{
    return m_row ? QString::fromLatin1(m_row->icon) : QString();
}

QString SettingCategory::svg() const
{
    return m_row ? QString::fromLatin1(m_row->svg) : QString();
}

QString SettingCategory::color() const
{
    return m_row ? QString::fromLatin1(m_row->color) : QString();
}

QUrl SettingCategory::page() const
{
    return m_row ? view(m_row->page) : QUrl();
}

QUrl SettingCategory::trailing() const
{
    return m_row ? view(m_row->trailing) : QUrl();
}

QList<Category> SettingCategory::all(SettingsType::Type type)
{
    QList<Category> categories;
    for (const SettingCategoryRow &row : rows) {
        // One without a page yet isn't offered.
        if (row.type == type && *row.page)
            categories.append(row.category);
    }
    return categories;
}

SettingsType::Type SettingCategory::type(Category category)
{
    const SettingCategoryRow *row = rowOf(category);
    return row ? row->type : SettingsType::Application;
}
