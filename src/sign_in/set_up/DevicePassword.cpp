#include "DevicePassword.h"

#include "my_device/server/ServerUiChannel.h"

namespace {

// The host counts the users that have a password of this computer.
constexpr int firstUser = 0;

} // namespace

DevicePassword::DevicePassword(ServerUiChannel &server) : m_server(server)
{
    server.on("lumoPasswdSet", [this] { answer(true); });
    server.on("setLumoPasswdError",
              [this](const std::optional<QString> &reason) { answer(false, reason.value_or(QString())); });
}

void DevicePassword::set(const QString &password, QObject *context, Answered answered)
{
    m_context = context;
    m_answered = std::move(answered);
    // The host first has to know its users.
    m_server.call(QLatin1StringView("requestUsersAndPermissions"));
    m_server.call(QLatin1StringView("setLumoAuthPassword"), values(firstUser, password, password));
}

void DevicePassword::answer(bool isSet, const QString &reason)
{
    const Answered answered = std::exchange(m_answered, {});
    if (answered && m_context)
        answered(isSet, reason);
}
