#include "MasterPasswordService.h"

namespace {

using Outcome = MasterPasswordService::Outcome;

void tell(const MasterPasswordService::Answered &answered, const MethodReply &reply)
{
    if (!reply.isSuccess()) {
        answered(Outcome::Failed, reply.reason());
        return;
    }
    Outcome outcome = Outcome::Failed;
    QString error;
    try {
        const NamedArguments result(reply.result());
        error = result.optionalText("error").toString();
        const QVariant success = result.optionalBool("success");
        if (success.isValid())
            outcome = success.toBool() ? Outcome::Done : Outcome::Refused;
    } catch (const MessageError &) {
        // Whatever it was, it didn't say that it's done.
    }
    answered(outcome, error);
}

} // namespace

MasterPasswordService::MasterPasswordService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/outboundMasterPassword"))
{
    m_channel.on("updateUiResult", [this](const NamedArguments &info) {
        const QVariant supported = info.optionalBool("platformStoreSupported");
        const QVariant isSet = info.optionalBool("masterPasswordSet");
        if (!supported.isValid() || !isSet.isValid())
            throw MessageError(QStringLiteral("Expected platformStoreSupported and masterPasswordSet"));
        m_delayText = info.optionalText("localizedDelayString").toString();
        m_platformStoreSupported = supported.toBool();
        m_isSet = isSet.toBool();
        m_isKnown = true;
        emit changed();
    });
}

void MasterPasswordService::changeMaster(bool needsOld, const QString &oldPassword, const QString &newPassword,
                                         QObject *context, const Answered &answered)
{
    m_channel.call(QLatin1StringView("changeMaster"),
                   QVariantMap{{"needsOld", needsOld}, {"oldPass", oldPassword}, {"newPass", newPassword}}, context,
                   [answered](const MethodReply &reply) {
                       if (reply.isSuccess() && reply.reader().nextIsNull())
                           answered(Outcome::Refused, {});
                       else
                           tell(answered, reply);
                   });
}

void MasterPasswordService::removeMaster(const QString &password, QObject *context, const Answered &answered)
{
    m_channel.call(QLatin1StringView("removeMaster"), password, context,
                   [answered](const MethodReply &reply) { tell(answered, reply); });
}

void MasterPasswordService::forgetMaster(QObject *context, const Answered &answered)
{
    m_channel.call(QLatin1StringView("forgetMaster"), {}, context, [answered](const MethodReply &reply) {
        if (reply.isSuccess())
            answered(Outcome::Done, {});
        else
            tell(answered, reply);
    });
}
