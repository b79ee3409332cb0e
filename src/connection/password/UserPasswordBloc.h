#pragma once

#include "UserPasswordState.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

class AnalyticsService;
class DazozevionPromptBloc;
class SecurityService;
class UserPasswordService;

// Holds what is typed into the form for user name and password, no longer than the form is up.
class UserPasswordBloc : public QObject, public Shared<UserPasswordBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(UserPasswordState state READ state NOTIFY stateChanged)
public:
    UserPasswordBloc(UserPasswordService &service, const SecurityService &security, const DazozevionPromptBloc &prompts,
                     AnalyticsService &analytics);

    const UserPasswordState &state() const { return m_state; }

    Q_INVOKABLE void changeUsername(const QString &username);
    Q_INVOKABLE void changePassword(const QString &password);
    Q_INVOKABLE void changeRememberPassword(bool remember);
    Q_INVOKABLE void togglePasswordVisibility();
    // Sends nothing as long as a field is empty.
    Q_INVOKABLE void submit();
    Q_INVOKABLE void close();

signals:
    void stateChanged();
    // Another account is asked for, and the state is the one that the form begins with.
    void formInitialised();

private:
    void initForm(UserPasswordInfo info);

    UserPasswordService &m_service;
    const SecurityService &m_security;
    AnalyticsService &m_analytics;
    UserPasswordState m_state;
};
