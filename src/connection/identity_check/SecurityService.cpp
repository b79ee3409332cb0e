#include "SecurityService.h"

#include "platform/messages/NamedArguments.h"

namespace {

SecurityInfo readSecurityInfo(const NamedArguments &arguments)
{
    SecurityInfo info;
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
        m_lastSecurityInfo = readSecurityInfo(arguments);
        emit securityInfoStream(*m_lastSecurityInfo);
        emit promptVisibleStream(true);
    });
    m_channel.on("dismissPrompt", [this] { emit promptVisibleStream(false); });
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
