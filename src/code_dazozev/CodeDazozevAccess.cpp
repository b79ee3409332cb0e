/*
 * Sums up for QML whether codes can be used to receive and to make connections. It stores no
 * answer of its own: each getter asks the models again, and one signal, changed, stands for all
 * the properties, so a change in a single model makes bindings read all of them anew.
 */
#include "CodeDazozevAccess.h"

#include "code_dazozev/incoming/CodeDazozevAvailability.h"
#include "code_dazozev/incoming/CodeDazozevBloc.h"
#include "code_dazozev/outgoing/CodeDazozevViewModel.h"
#include "devices/IbConnsModel.h"
#include "devices/ObConnsModel.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

CodeDazozevAccess::CodeDazozevAccess(CodeDazozevAvailability *incoming, CodeDazozevBloc *code,
                                     CodeDazozevViewModel &outgoing, IbConnsModel &inbound, ObConnsModel &outbound)
    : m_incoming(incoming), m_code(code), m_outgoing(outgoing), m_inbound(inbound), m_outbound(outbound)
{
    // Both pointers may be null, each without regard to the other, so every use of them is
    // guarded.
    if (incoming)
        connect(incoming, &CodeDazozevAvailability::enabledReported, this, &CodeDazozevAccess::changed);
    if (code)
        connect(code, &CodeDazozevBloc::stateChanged, this, &CodeDazozevAccess::changed);
    connect(&outgoing, &CodeDazozevViewModel::enabledChanged, this, &CodeDazozevAccess::changed);
    connect(&inbound, &ConnsModel::enabledChanged, this, &CodeDazozevAccess::changed);
    connect(&outbound, &ConnsModel::enabledChanged, this, &CodeDazozevAccess::changed);
    // The text of restriction() is in the current language, so it has to be read again when that
    // changes.
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &CodeDazozevAccess::changed);
}

bool CodeDazozevAccess::allDisabled() const
{
    // A direction is of use only if codes and its connection list are both enabled. Without
    // m_incoming, receiving counts as impossible.
    const bool canReceive = m_incoming && m_incoming->enabled() && m_inbound.enabled();
    const bool canConnect = m_outgoing.isParamEnabled() && m_outbound.enabled();
    return !canReceive && !canConnect;
}

bool CodeDazozevAccess::isRestricted() const
{
    // Looks at codes alone, not at the connection lists. With codes enabled both ways but both
    // lists disabled, allDisabled() is true while this is false.
    return (m_incoming && !m_incoming->enabled()) || !m_outgoing.isParamEnabled();
}

bool CodeDazozevAccess::isListening() const
{
    return m_code && m_code->state().isOn();
}

QString CodeDazozevAccess::restriction() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    // A null m_incoming doesn't count as disabled, so the text then depends on the outgoing
    // direction alone.
    const bool incomingDisabled = m_incoming && !m_incoming->enabled();
    const bool outgoingDisabled = !m_outgoing.isParamEnabled();
    const bool incomingByPolicy = m_incoming && m_incoming->viaPolicy();
    const bool outgoingByPolicy = m_outgoing.isDisabledViaPolicy();
    if (incomingDisabled && outgoingDisabled) {
        // One direction is off by policy and the other isn't, so neither the policy text nor the
        // settings text would fit both.
        if (incomingByPolicy != outgoingByPolicy)
            return texts.code_dazozev_disabled_both();
        return incomingByPolicy ? texts.code_dazozev_disabled_policy() : texts.code_dazozev_disabled_settings();
    }
    if (!incomingDisabled && !outgoingDisabled)
        return {};
    // Exactly one direction is disabled from here on, and only that one's reason counts.
    const bool byPolicy = incomingDisabled ? incomingByPolicy : outgoingByPolicy;
    return byPolicy ? texts.code_dazozev_restricted_policy() : texts.code_dazozev_restricted_settings();
}
