/*
 * Shows QML what the account's popover data says and turns a chosen action into a step in the
 * account or the navigation. Nothing is stored here: each getter asks SignInModel afresh, whose
 * changed signal is passed on for all the properties.
 */
#include "AccountMenu.h"

#include "account/SignInModel.h"
#include "settings/pages/OutboundSettingsModel.h"
#include "shell/navigation/AppNavigationViewModel.h"

AccountMenu::AccountMenu(SignInModel &account, AppNavigationViewModel &navigation, OutboundSettingsModel &settings)
    : m_account(account), m_navigation(navigation), m_settings(settings)
{
    connect(&account, &SignInModel::changed, this, &AccountMenu::changed);
}

bool AccountMenu::isMarked() const
{
    return m_account.popoverData().show;
}

QString AccountMenu::condition() const
{
    return m_account.popoverData().condition;
}

QString AccountMenu::solution() const
{
    return m_account.popoverData().solution;
}

QVariantList AccountMenu::actions() const
{
    QVariantList actions;
    for (const PopoverData::Action &action : m_account.popoverData().actions)
        actions.append(QVariantMap{{QStringLiteral("text"), action.text}, {QStringLiteral("target"), action.target}});
    return actions;
}

void AccountMenu::act(const QString &target)
{
    // The target is one that actions() handed out. What isn't handled here goes on to the account
    // unchanged.
    if (target == u"app://reauthenticate" || target == u"app://manualReauth") {
        m_account.start();
    } else if (target == u"app://proxyOptions") {
        // The page and the category within it belong to different models, so both have to be set.
        m_navigation.setCurrentPage(AppPages::OutboundSettings);
        m_settings.setCurrentCategory(SettingsCategories::OutProxy);
    } else {
        m_account.issueClicked(target);
    }
}

void AccountMenu::signOut()
{
    m_account.signOut();
    m_navigation.setCurrentPage(AppPages::Home);
}
