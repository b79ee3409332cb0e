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
    const QVariant show = m_account.popoverData().value(QStringLiteral("show"));
    return show.typeId() == QMetaType::Bool && show.toBool();
}

QString AccountMenu::condition() const
{
    return m_account.popoverData().value(QStringLiteral("condition")).toString();
}

QString AccountMenu::solution() const
{
    return m_account.popoverData().value(QStringLiteral("solution")).toString();
}

QVariantList AccountMenu::actions() const
{
    QVariantList actions;
    const QVariantList given = m_account.popoverData().value(QStringLiteral("actions")).toList();
    for (const QVariant &item : given) {
        const QVariantList action = item.toList();
        if (action.size() >= 2)
            actions.append(QVariantMap{{QStringLiteral("text"), action[0].toString()},
                                       {QStringLiteral("target"), action[1].toString()}});
    }
    return actions;
}

void AccountMenu::act(const QString &target)
{
    if (target == u"app://reauthenticate" || target == u"app://manualReauth") {
        m_account.start();
    } else if (target == u"app://proxyOptions") {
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
