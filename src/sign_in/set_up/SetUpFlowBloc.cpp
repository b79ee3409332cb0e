/*
 * Keeps the state of the set-up pages and carries out what was chosen there: joining through the
 * host or, after configureAuthMethod(), only changing the authentication method through
 * AuthMethodChange. Both choices pass through finish(), which turns away a second one while
 * m_isLoading is set. Completion, the host's closeFlow and signing out lead to close(), which
 * resets the flow and removes its routes. Failures lead to refuse(), which leaves the page open
 * with an error.
 */
#include "SetUpFlowBloc.h"

#include "account/InviteUsersService.h"
#include "account/SignInModel.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/navigation/DazozevAppNavigationService.h"

namespace {

constexpr int shortestPassword = 6;

} // namespace

SetUpFlowBloc::SetUpFlowBloc(BinaryMessenger &host, const SignInModel &account, const InviteUsersService &abilities,
                             DazozevAppNavigationService &routes, AuthMethodChange *authentication)
    : m_abilities(abilities), m_routes(routes), m_authentication(authentication),
      m_channel(host, QStringLiteral("com.ostrane.dazozev/setupFlowChannel"))
{
    m_channel.on("setCompletedJoinDevice", [this](bool completed) {
        // Only the step from false to true closes the flow. If the host repeats true later, a page
        // opened to change the method stays.
        const bool hasJoined = completed && !m_completedJoinDevice;
        m_completedJoinDevice = completed;
        if (hasJoined)
            close();
    });
    m_channel.on("closeFlow", [this] { close(); });
    m_channel.on("setupFlowError", [this] { failToJoin(); });
    connect(&abilities, &InviteUsersService::abilitiesChanged, this, &SetUpFlowBloc::changed);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &SetUpFlowBloc::changed);
    connect(&account, &SignInModel::signedOut, this, [this] {
        // close() leaves this choice alone, so without this line the next account would start with
        // the last one's.
        m_allowInbound = true;
        close();
    });
}

bool SetUpFlowBloc::isChoosable() const
{
    return !m_abilities.canAddDevices();
}

void SetUpFlowBloc::setAllowInbound(bool allow)
{
    m_allowInbound = allow;
    emit changed();
}

QString SetUpFlowBloc::passwordError() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (m_problem) {
    case Problem::None:
        return {};
    case Problem::Short:
        return texts.sign_in_joiner_password_length_error(shortestPassword);
    case Problem::NotJoined:
        return texts.my_device_failed_to_start();
    case Problem::NotChanged:
        // The host's own words come first, and the general text stands in when it gave none.
        return m_reason.isEmpty() ? texts.failed_set_parameter(QStringLiteral("Authentication")) : m_reason;
    }
    Q_UNREACHABLE();
}

void SetUpFlowBloc::configureAuthMethod()
{
    // Holds until close() and keeps finish() from telling the host about a join.
    m_onlyAuthMethod = true;
    setAllowInbound(true);
}

void SetUpFlowBloc::passwordEdited()
{
    // Emits only while an error stands, not for each letter typed.
    if (m_problem != Problem::None)
        refuse(Problem::None);
}

void SetUpFlowBloc::finishWithPassword(const QString &password)
{
    // Five characters are refused and six go on. Without inbound access the password isn't used,
    // so its length doesn't matter.
    if (allowInbound() && password.size() < shortestPassword)
        refuse(Problem::Short);
    else
        finish(QStringLiteral("LumoAuth"), password);
}

void SetUpFlowBloc::finishWithSystemAccounts()
{
    finish(QStringLiteral("SystemAuth"), {});
}

void SetUpFlowBloc::finish(const QString &method, const QString &password)
{
    if (m_isLoading)
        return;
    // The error of the last attempt goes before the new one starts.
    refuse(Problem::None);
    if (!allowInbound()) {
        // How people would prove who they are stays as it was.
        if (!m_onlyAuthMethod)
            m_channel.call(QLatin1StringView("joinDeviceCompleted"));
        close();
        return;
    }
    if (!m_onlyAuthMethod) {
        // The host says how it ends.
        setLoading(true);
        // The reply ends the wait only when it is an error. A join that worked is told through
        // setCompletedJoinDevice or closeFlow.
        m_channel.call(QLatin1StringView("joinDevice"), values(method, password), this,
                       [this](const MethodReply &reply) {
                           if (reply.kind() == MethodReply::Kind::Error)
                               failToJoin();
                       });
    } else if (m_authentication) {
        setLoading(true);
        m_authentication->change(method, password, [this](bool isChanged, const QString &reason) {
            if (isChanged)
                return close();
            // Set directly, since refuse() emits changed() for this too.
            m_isLoading = false;
            refuse(Problem::NotChanged, reason);
        });
    }
}

// A failure can arrive twice, in the reply to joinDevice and as setupFlowError. The first clears
// m_isLoading and shows the error, the second finds it cleared and does nothing.
void SetUpFlowBloc::failToJoin()
{
    // Without anybody who waits, it would stand on the next page.
    if (std::exchange(m_isLoading, false))
        refuse(Problem::NotJoined);
}

void SetUpFlowBloc::close()
{
    // Drops the callback of a change that still runs, which could otherwise put its refusal on a
    // flow already closed. After a change that worked, finish() there has emptied everything and
    // this does nothing.
    if (m_authentication)
        m_authentication->abandon();
    m_onlyAuthMethod = false;
    m_problem = Problem::None;
    m_reason.clear();
    // Emits changed(), so it comes after the fields above are reset.
    setLoading(false);
    m_routes.removeRoute(AppRoutes::SetUpFlow);
    m_routes.removeRoute(AppRoutes::SetUpAuthentication);
}

void SetUpFlowBloc::setLoading(bool isLoading)
{
    m_isLoading = isLoading;
    emit changed();
}

void SetUpFlowBloc::refuse(Problem problem, const QString &reason)
{
    m_problem = problem;
    m_reason = reason;
    emit changed();
}
