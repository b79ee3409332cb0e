#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class LoomWindowManager;
class ServerStartStopService;
class ServerUiChannel;

// This computer's server as people switch it on and off. Before it goes off they confirm it, since that disconnects
// whoever is there.
class MyDeviceModel : public QObject, public Shared<MyDeviceModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isOn READ isOn NOTIFY changed)
    Q_PROPERTY(bool isStarting READ isStarting NOTIFY changed)
    Q_PROPERTY(bool isStopping READ isStopping NOTIFY changed)
    Q_PROPERTY(bool isBusy READ isBusy NOTIFY changed)
    Q_PROPERTY(bool asksToStop READ asksToStop NOTIFY changed)
public:
    MyDeviceModel(ServerStartStopService &server, ServerUiChannel &serverUi, LoomWindowManager &window);

    // As the host says; the other two only once somebody has asked for it here.
    bool isOn() const { return m_isOn; }
    bool isStarting() const { return m_state == State::Starting; }
    bool isStopping() const { return m_state == State::Stopping; }
    bool isBusy() const { return isStarting() || isStopping(); }
    // Until confirmStop().
    bool asksToStop() const { return m_state == State::Asking; }

    // Switches it over. Does nothing before the last switch has come to an end.
    Q_INVOKABLE void toggleMyDevice();
    Q_INVOKABLE void confirmStop(bool confirmed);
    Q_INVOKABLE void resetServices();

signals:
    void changed();
    // Only after they were asked for here.
    void failedToStart();
    void failedToStop();

private:
    enum class State { Idle, Starting, Asking, Stopping };
    void setState(State state);
    void reported(bool isOn);
    // Tells so if that is what was asked for.
    void failed(State state);

    ServerStartStopService &m_server;
    ServerUiChannel &m_serverUi;
    bool m_isOn = false;
    State m_state = State::Idle;
};
