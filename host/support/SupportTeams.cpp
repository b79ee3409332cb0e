/*
 * Tells the window whether somebody is signed in and which teams go with the account, at the start
 * and after each change of the account. A wish for a support code may come from the window or the
 * console, and both end in codeWanted().
 */
#include "SupportTeams.h"

#include "host/console/Command.h"
#include "host/data/TypedJson.h"

namespace {

const Command support("support", "open the window with a code for the companion app",
                      [](SupportTeams &teams, const QString &) { emit teams.codeWanted(); });

} // namespace

SupportTeams::SupportTeams(FeatureWindow &window, Account &account)
    : Feature(window), m_account(account), m_channel(window.link, QStringLiteral("com.ostrane.viewer/abFern"))
{
    m_channel.on("dazozev", [this](const QString &) { emit codeWanted(); });
    connect(&account, &Account::changed, this, &SupportTeams::tellTeams);
}

void SupportTeams::tellTeams()
{
    // The last one is everybody's own.
    static const QVariantList all = readData("support_teams").toList();
    // Signed out, there are no teams. With three in the data, an account that has devices gets the
    // first two, and one without gets just the third.
    const QVariantList teams = !m_account.isSignedIn() ? QVariantList()
        : m_account.hasDevices()                       ? all.first(all.size() - 1)
                                                       : all.last(1);
    m_channel.call(QLatin1StringView("setFyTeams"), QVariantList{m_account.isSignedIn(), QVariant(teams)});
}
