#include "UserPasswordBloc.h"

#include "UserPasswordService.h"

#include "connection/DazozevionPromptBloc.h"
#include "connection/identity_check/SecurityService.h"
#include "shell/reporting/AnalyticsService.h"

UserPasswordBloc::UserPasswordBloc(UserPasswordService &service, const SecurityService &security,
                                   const DazozevionPromptBloc &prompts, AnalyticsService &analytics)
    : m_service(service), m_security(security), m_analytics(analytics)
{
    connect(&service, &UserPasswordService::userPasswordInfoStream, this, &UserPasswordBloc::initForm);
    connect(&prompts, &DazozevionPromptBloc::stateChanged, this, [this, &prompts] {
        if (prompts.state() == DazozevionPromptBloc::UserPasswordPrompt)
            return;
        m_state = {};
        emit stateChanged();
    });
}

void UserPasswordBloc::initForm(UserPasswordInfo info)
{
    // A host may ask twice while somebody is typing. Only the same account may get what was meant for it.
    const bool isAnother = !info.asksForSameAccount(m_state.info);
    if (!isAnother)
        info.takeTyped(m_state.info);
    const std::optional<SecurityInfo> &check = m_security.lastSecurityInfo();
    m_state = {info, check && check->encStatus == EncStatus::EncUnencryptedWarn};
    emit stateChanged();
    if (isAnother)
        emit formInitialised();
}

void UserPasswordBloc::changeUsername(const QString &username)
{
    m_state.info.username = username;
    emit stateChanged();
}

void UserPasswordBloc::changePassword(const QString &password)
{
    m_state.info.password = password;
    emit stateChanged();
}

void UserPasswordBloc::changeRememberPassword(bool remember)
{
    m_state.info.rememberPassword = remember;
    emit stateChanged();
}

void UserPasswordBloc::togglePasswordVisibility()
{
    m_state.info.hidePassword = !m_state.info.hidePassword;
    emit stateChanged();
}

void UserPasswordBloc::submit()
{
    const UserPasswordInfo &info = m_state.info;
    m_analytics.recordEvent(info.username.isValid() ? QStringLiteral("submitWithUsername")
                                                    : QStringLiteral("submitWithNoUsername"));
    if (info.canContinue())
        m_service.submitCredentials(info.username.toString(), info.password, info.rememberPassword);
}

void UserPasswordBloc::close()
{
    m_service.closeSession();
}
