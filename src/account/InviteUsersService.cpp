#include "InviteUsersService.h"

#include "SignInModel.h"

#include "platform/messages/MessageError.h"

namespace {

struct FailedInvites
{
    QString errorMessage;
    QStringList emails;

    static FailedInvites read(MessageReader &reader)
    {
        FailedInvites failed;
        reader.readMap([&](QByteArrayView key, MessageReader &value) {
            if (key == "errorMessage")
                failed.errorMessage = readAs<std::optional<QString>>(value).value_or(QString());
            else if (key == "emails")
                failed.emails = readAs<QList<QString>>(value);
        });
        return failed;
    }
};

InviteUsersSendResult readResult(MessageReader reader)
{
    const qsizetype size = reader.beginList();
    if (size < 1)
        throw MessageError(QStringLiteral("Expected whether the invitations were sent"));
    InviteUsersSendResult result;
    result.success = reader.readBool();
    if (result.success || size < 2)
        return result;
    const auto failures = readAs<QList<FailedInvites>>(reader);
    for (const FailedInvites &failed : failures)
        result.failedEmails += failed.emails;
    if (!failures.isEmpty())
        result.errorMessage = failures.constFirst().errorMessage;
    return result;
}

} // namespace

InviteTeam InviteTeam::read(MessageReader &reader)
{
    const NamedArguments arguments = readAs<NamedArguments>(reader);
    return {arguments.text("id"), arguments.text("name")};
}

InviteUsersService::InviteUsersService(BinaryMessenger &host, const SignInModel &account)
    : m_fromHost(host, QStringLiteral("com.ostrane.dazozev/inviteUsersC2D")),
      m_toHost(host, QStringLiteral("com.ostrane.dazozev/inviteUsersD2C"))
{
    m_fromHost.on("abilities", [this](const NamedArguments &abilities) {
        const bool canInviteUsers = abilities.optionalBool("canInviteUsers").toBool();
        m_canAddDevices = abilities.optionalBool("canAddDevices").toBool();
        m_canInviteUsers = canInviteUsers;
        emit abilitiesChanged();
    });
    m_fromHost.on("teamsForInvites", [this](const QList<InviteTeam> &teams) {
        m_teams = teams;
        emit teamsChanged();
    });
    m_fromHost.on("singleInviteSent", [this] { emit singleInviteSent(); });
    m_fromHost.on("invitesSent", [this](const MessageReader &result) { emit invitesSent(readResult(result)); });
    connect(&account, &SignInModel::signedOut, this, [this] {
        m_canInviteUsers = m_canAddDevices = false;
        m_teams.clear();
        emit abilitiesChanged();
        emit teamsChanged();
    });
}

void InviteUsersService::sendInvites(const QString &teamId, const QStringList &emails)
{
    m_toHost.call(QLatin1StringView("sendInvites"),
                  QVariantMap{{QStringLiteral("teamId"), teamId},
                              {QStringLiteral("emails"), QVariantList(emails.begin(), emails.end())}},
                  this, [this](const MethodReply &reply) {
                      if (reply.kind() == MethodReply::Kind::Error)
                          emit invitesSent({false, reply.errorMessage(), {}});
                  });
}

void InviteUsersService::cancel()
{
    m_toHost.call(QLatin1StringView("cancel"));
}
