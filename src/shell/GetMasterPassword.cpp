#include "GetMasterPassword.h"

#include "platform/MessageError.h"

GetMasterPassword::GetMasterPassword(BinaryMessenger &host)
    : m_requests(host, QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGet")),
      m_results(host, QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGetCb"))
{
    m_requests.setMethodCallHandler([this](const MethodCall &call) {
        if (!call.is("getMasterPassword"))
            throw MessageError(QStringLiteral("Exception: Unhandled message on channel %1").arg(m_requests.name()));
        emit requested(call.reader().readString());
        return QVariant();
    });
}

void GetMasterPassword::result(const std::optional<QString> &password, QObject *context, MethodChannel::Waiting answer)
{
    m_results.call(QLatin1StringView("masterPasswordRes"), password ? QVariant(*password) : QVariant(), context,
                   std::move(answer));
}
