#pragma once

#include "platform/link/MethodChannel.h"

#include <QStringList>

class SignInModel;

// A team that people can be invited to.
struct InviteTeam
{
    QString id;
    QString name;

    static InviteTeam read(MessageReader &reader);
    friend bool operator==(const InviteTeam &, const InviteTeam &) = default;
};

// What became of a batch of invitations.
struct InviteUsersSendResult
{
    bool success = false;
    QString errorMessage;
    QStringList failedEmails;
};

// Whether the account may add devices and invite people, and the way to invite them.
class InviteUsersService : public QObject
{
    Q_OBJECT
public:
    InviteUsersService(BinaryMessenger &host, const SignInModel &account);

    bool canInviteUsers() const { return m_canInviteUsers; }
    bool canAddDevices() const { return m_canAddDevices; }
    const QList<InviteTeam> &teams() const { return m_teams; }

    void sendInvites(const QString &teamId, const QStringList &emails);
    // The person has given up what they entered.
    void cancel();

signals:
    void abilitiesChanged();
    void teamsChanged();
    void singleInviteSent();
    void invitesSent(const InviteUsersSendResult &result);

private:
    MethodChannel m_fromHost;
    MethodChannel m_toHost;
    bool m_canInviteUsers = false;
    bool m_canAddDevices = false;
    QList<InviteTeam> m_teams;
};
