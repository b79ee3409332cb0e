/*
 * Turns each question of the service into a state for the form, and hands the user's decision
 * back. m_asked remembers the open question until the prompt is hidden, which answering it also
 * brings about through the service's signal.
 */
#include "SecurityBloc.h"

#include "SecurityService.h"

namespace {

// The identity is judged before the encryption. IdNew with EncUnencryptedWarn gives Combined,
// IdNew with EncEncrypted gives Identity, and IdOk with EncUnencryptedNoWarn gives Initial.
SecurityStatus::Status statusOf(const SecurityInfo &info)
{
    const bool warnsOfEncryption = info.encStatus == EncStatus::EncUnencryptedWarn;
    // What there is to say of its identity is that nothing protects the connection.
    if (info.idStatus == IdStatus::IdArd)
        return SecurityStatus::Unencrypted;
    if (info.idStatus == IdStatus::IdOk)
        return warnsOfEncryption ? SecurityStatus::Unencrypted : SecurityStatus::Initial;
    return warnsOfEncryption ? SecurityStatus::Combined : SecurityStatus::Identity;
}

} // namespace

SecurityBloc::SecurityBloc(SecurityService &service) : m_service(service)
{
    connect(&service, &SecurityService::securityInfoStream, this, &SecurityBloc::initForm);
    connect(&service, &SecurityService::promptVisibleStream, this, [this](bool visible) {
        // Otherwise the same question, asked again later, would pass for a repetition and not be
        // announced.
        if (!visible)
            m_asked.reset();
    });
}

void SecurityBloc::initForm(const SecurityInfo &info)
{
    // Somebody may be reading it, with one of the sections open.
    if (m_asked == info)
        return;
    // Kept apart from m_state, whose copy takes the user's doNotWarn; a changed choice thus
    // doesn't make a repeated question look new.
    m_asked = info;
    SecurityState state;
    state.status = statusOf(info);
    state.securityInfo = info;
    state.identityExpanded = info.warningLevel() == IdStatus::Red;
    setState(state);
    // Needed beside stateChanged, which stays silent when the new state equals the one left from
    // the last question.
    emit asked();
}

void SecurityBloc::changeDoNotWarn(bool doNotWarn)
{
    SecurityState state = m_state;
    state.securityInfo.doNotWarn = doNotWarn;
    setState(state);
}

void SecurityBloc::changeUnencryptedExpanded(bool expanded)
{
    SecurityState state = m_state;
    state.unencryptedExpanded = expanded;
    setState(state);
}

void SecurityBloc::changeIdentityExpanded(bool expanded)
{
    SecurityState state = m_state;
    state.identityExpanded = expanded;
    setState(state);
}

void SecurityBloc::submit()
{
    m_service.submitSecurityResult(m_state.securityInfo.doNotWarn);
}

void SecurityBloc::close()
{
    m_service.closeSecuritySession();
}

void SecurityBloc::setState(const SecurityState &state)
{
    if (m_state == state)
        return;
    m_state = state;
    emit stateChanged();
}
