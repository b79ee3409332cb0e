#include "MasterPasswordService.h"

namespace {

MethodChannel::Waiting reading(const MasterPasswordService::Answered &answered)
{
    return [answered](const MethodReply &reply) {
        if (!reply.isSuccess() || reply.reader().nextIsNull()) {
            answered(false, {});
            return;
        }
        bool success = false;
        QString error;
        try {
            const NamedArguments result(reply.result());
            const QVariant said = result.optionalBool("success");
            success = said.toBool();
            error = result.optionalText("error").toString();
        } catch (const MessageError &) {
            success = false;
        }
        answered(success, error);
    };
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
                   reading(answered));
}

void MasterPasswordService::removeMaster(const QString &password, QObject *context, const Answered &answered)
{
    m_channel.call(QLatin1StringView("removeMaster"), password, context, reading(answered));
}

void MasterPasswordService::forgetMaster(QObject *context, const Answered &answered)
{
    m_channel.call(QLatin1StringView("forgetMaster"), {}, context,
                   [answered](const MethodReply &reply) { answered(reply.isSuccess(), {}); });
}
