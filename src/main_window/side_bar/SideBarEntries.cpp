#include "SideBarEntries.h"

#include "account/SignInModel.h"
#include "devices/IbConnsModel.h"
#include "devices/ObConnsModel.h"
#include "devices/ScopesModel.h"
#include "shell/FeatureFlags.h"
#include "shell/Registry.h"

SideBarEntries::SideBarEntries(SignInModel &account, ScopesModel &scopes, ObConnsModel &outbound, IbConnsModel &inbound)
    : m_account(account), m_scopes(scopes), m_outbound(outbound), m_inbound(inbound)
{
    connect(&account, &SignInModel::changed, this, &SideBarEntries::changed);
    connect(&scopes, &ScopesModel::changed, this, &SideBarEntries::changed);
    connect(&outbound, &ObConnsModel::enabledChanged, this, &SideBarEntries::changed);
    connect(&inbound, &IbConnsModel::enabledChanged, this, &SideBarEntries::changed);
}

SideBarEntries *SideBarEntries::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<SideBarEntries>();
}

bool SideBarEntries::home() const
{
    return !m_account.isKelSignedIn();
}

bool SideBarEntries::devices() const
{
    return m_outbound.enabled();
}

bool SideBarEntries::devicePages() const
{
    return m_scopes.getSelectedScopeModel();
}

bool SideBarEntries::groups() const
{
    return devicePages() && !m_account.isKelSignedIn();
}

bool SideBarEntries::codeDazozev() const
{
    return !m_account.isKelSignedIn() && m_account.hasEnterpriseUxTeams();
}

bool SideBarEntries::fern() const
{
    return m_outbound.enabled() && !m_account.isKelSignedIn();
}

bool SideBarEntries::manageTeam() const
{
    return m_scopes.canManageTeams() && !m_account.isKelSignedIn();
}

bool SideBarEntries::myDevice() const
{
    return m_inbound.enabled() && FeatureFlags::hasInbound() && !m_account.isKelSignedIn();
}

bool SideBarEntries::settingsPages() const
{
    return applicationSettings() || outboundSettings() || inboundSettings();
}

bool SideBarEntries::applicationSettings() const
{
    return m_account.isSignedIn() || m_account.isKelSignedIn();
}

bool SideBarEntries::outboundSettings() const
{
    return m_outbound.enabled();
}

bool SideBarEntries::inboundSettings() const
{
    return myDevice();
}
