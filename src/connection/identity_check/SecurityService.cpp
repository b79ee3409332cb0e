/*
 * Receives identity questions on a channel with one handler for each call, and sends the user's
 * answers back as orders. The last question is kept when the prompt is dismissed or answered, so
 * it can still be looked up afterwards. Visibility is signalled from here in both directions,
 * whether the host or the user ends the prompt.
 */
#include "SecurityService.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/NamedArguments.h"

namespace {

SecurityInfo readSecurityInfo(const NamedArguments &arguments)
{
    SecurityInfo info;
    // A cast without translation: reordering the values of either enum would change the meaning of
    // what the host sends.
    info.idStatus = IdStatus::Status(arguments.index("idStatus", IdStatus::IdArd));
    info.encStatus = EncStatus::Status(arguments.index("encStatus", EncStatus::EncUnencryptedNoWarn));
    info.signature = arguments.optionalText("signature");
    info.catchphrase = arguments.optionalText("catchphrase");
    info.serverName = arguments.text("serverName");
    return info;
}

} // namespace

SecurityService::SecurityService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/securityVerifyCh"))
{
    m_channel.on("promptSecurity", [this](const NamedArguments &arguments) {
        // Stored first, so that a slot of either signal already finds this question in
        // lastSecurityInfo().
        m_lastSecurityInfo = readSecurityInfo(arguments);
        emit securityInfoStream(*m_lastSecurityInfo);
        emit promptVisibleStream(true);
    });
    m_channel.on("dismissPrompt", [this] { emit promptVisibleStream(false); });
}

void SecurityService::submitSecurityResult(bool doNotWarn)
{
    // The prompt goes at once, without waiting for the host's reply.
    emit promptVisibleStream(false);
    // The second one stands for a choice that this window doesn't offer.
    m_channel.order(QLatin1StringView("securityResult"), values(doNotWarn, false),
                    AppLocalizations::current().btn_continue());
}

void SecurityService::closeSecuritySession()
{
    emit promptVisibleStream(false);
    m_channel.order(QLatin1StringView("closeSession"), {}, AppLocalizations::current().btn_cancel());
}
