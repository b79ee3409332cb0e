/*
 * Carries identity questions from the host to the signals of this class, and the user's answers
 * back over the same channel. A question is stored, then announced with its content, then made
 * visible. Both ways of answering hide the prompt before they call the host.
 */
#include "SecurityService.h"

#include "NamedArguments.h"

namespace {

SecurityInfo readSecurityInfo(const NamedArguments &arguments)
{
    SecurityInfo info;
    // The numbers are cast straight to the enums, so the order of the enum values has to agree
    // with the host's.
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
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("promptSecurity")) {
            m_lastSecurityInfo = readSecurityInfo(NamedArguments(call.argument()));
            // The content goes out before the visibility, so whoever shows the prompt has
            // something to fill it with.
            emit securityInfoStream(*m_lastSecurityInfo);
            emit promptVisibleStream(true);
        } else if (call.is("dismissPrompt")) {
            emit promptVisibleStream(false);
        }
        return QVariant();
    });
}

void SecurityService::submitSecurityResult(bool doNotWarn)
{
    emit promptVisibleStream(false);
    // The second one stands for a choice that this window doesn't offer.
    m_channel.call(QLatin1StringView("securityResult"), values(doNotWarn, false));
}

void SecurityService::closeSecuritySession()
{
    emit promptVisibleStream(false);
    m_channel.call(QLatin1StringView("closeSession"));
}
