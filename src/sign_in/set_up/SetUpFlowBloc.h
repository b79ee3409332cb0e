#pragma once

#include "AuthMethodChange.h"

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

class DazozevAppNavigationService;
class InviteUsersService;
class SignInModel;

// Lets people say whether this computer may be reached and how others prove who they are: after the first sign-in, when
// the host makes the computer one of the account's, and later to change only the latter.
class SetUpFlowBloc : public QObject, public Shared<SetUpFlowBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isChoosable READ isChoosable NOTIFY changed)
    Q_PROPERTY(bool allowInbound READ allowInbound WRITE setAllowInbound NOTIFY changed)
    Q_PROPERTY(bool isLoading READ isLoading NOTIFY changed)
    Q_PROPERTY(QString passwordError READ passwordError NOTIFY changed)
public:
    // `authentication` is null where this computer can't be a server.
    SetUpFlowBloc(BinaryMessenger &host, const SignInModel &account, const InviteUsersService &abilities,
                  DazozevAppNavigationService &routes, AuthMethodChange *authentication);

    // The host has made this computer one of the account's.
    bool completedJoinDevice() const { return m_completedJoinDevice; }

    // Whoever adds a computer to a team wants to reach it.
    bool isChoosable() const;
    // As the page shows it, and what is saved.
    bool allowInbound() const { return !isChoosable() || m_allowInbound; }
    void setAllowInbound(bool allow);
    bool isLoading() const { return m_isLoading; }
    // What is wrong with the password, as far as is known.
    QString passwordError() const;

    // The page is there only to change how people prove who they are.
    Q_INVOKABLE void configureAuthMethod();
    Q_INVOKABLE void passwordEdited();
    Q_INVOKABLE void finishWithPassword(const QString &password);
    Q_INVOKABLE void finishWithSystemAccounts();
    Q_INVOKABLE void close();

signals:
    void changed();

private:
    enum class Problem { None, Short, NotJoined, NotChanged };

    void finish(const QString &method, const QString &password);
    void failToJoin();
    void setLoading(bool isLoading);
    void refuse(Problem problem, const QString &reason = {});

    const InviteUsersService &m_abilities;
    DazozevAppNavigationService &m_routes;
    AuthMethodChange *m_authentication;
    NativeChannel m_channel;
    // Until the host says otherwise there is nothing to do.
    bool m_completedJoinDevice = true;
    bool m_allowInbound = true;
    bool m_onlyAuthMethod = false;
    bool m_isLoading = false;
    Problem m_problem = Problem::None;
    QString m_reason;
};
