#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class AllowDazozevionErrorBloc;
class LoomWindowManager;
class SecurityService;
class UserPasswordService;

// Which question of the host stands in the window in place of its content. There is one at most: the last word of
// either service counts.
class DazozevionPromptBloc : public QObject, public Shared<DazozevionPromptBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(State state READ state NOTIFY stateChanged)
public:
    enum State { NoPrompt, UserPasswordPrompt, SecurityPrompt };
    Q_ENUM(State)

    DazozevionPromptBloc(const AllowDazozevionErrorBloc &errors, const SecurityService &security,
                         const UserPasswordService &userPassword, LoomWindowManager &window);

    State state() const { return m_state; }

    // The window has its content.
    Q_INVOKABLE void initState();

signals:
    void stateChanged();

private:
    void setState(State state);

    const AllowDazozevionErrorBloc &m_errors;
    LoomWindowManager &m_window;
    State m_state = NoPrompt;
};
