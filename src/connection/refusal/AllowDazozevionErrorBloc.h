#pragma once

#include "AllowDazozevionErrorState.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

class AllowDazozevionService;

// Why this connection can't go on. Once there is a reason, there is one for as long as the window lives.
class AllowDazozevionErrorBloc : public QObject, public Shared<AllowDazozevionErrorBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(AllowDazozevionErrorState::State state READ state NOTIFY stateChanged)
public:
    explicit AllowDazozevionErrorBloc(AllowDazozevionService &service);

    AllowDazozevionErrorState::State state() const { return m_state; }

    Q_INVOKABLE void startAbSignIn();
    Q_INVOKABLE void close();

signals:
    void stateChanged();

private:
    AllowDazozevionService &m_service;
    AllowDazozevionErrorState::State m_state = AllowDazozevionErrorState::NoError;
};
