#include "GetMasterPassword.h"

#include "platform/messages/MessageError.h"

GetMasterPassword::GetMasterPassword(BinaryMessenger &host)
    : m_requests(host, QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGet")),
      m_results(host, QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGetCb"))
{
    m_requests.on("getMasterPassword", [this](const QString &reason) { emit requested(reason); });
    m_requests.onOther([this](const MethodCall &) -> QVariant {
        throw MessageError(QStringLiteral("Exception: Unhandled message on channel %1").arg(m_requests.name()));
    });
}

void GetMasterPassword::result(const std::optional<QString> &password, QObject *context, MethodChannel::Waiting answer)
{
    m_results.call(QLatin1StringView("masterPasswordRes"), password ? QVariant(*password) : QVariant(), context,
                   std::move(answer));
}
