#include "MyDeviceModel.h"

#include "ServerStartStopService.h"
#include "ServerUiChannel.h"

#include "l10n/AppLocalizations.h"
#include "shell/window/LoomWindowManager.h"

MyDeviceModel::MyDeviceModel(ServerStartStopService &server, ServerUiChannel &serverUi, LoomWindowManager &window)
    : m_server(server), m_serverUi(serverUi)
{
    serverUi.on("bringToForeground", [&window] { window.restore([&window] { window.focus(); }); });
    connect(&server, &ServerStartStopService::runningReported, this, &MyDeviceModel::reported);
    connect(&server, &ServerStartStopService::failed, this, [this](ServerStartStopService::Error error) {
        if (error == ServerStartStopService::Error::FailedToStart)
            failed(State::Starting);
        else if (error == ServerStartStopService::Error::FailedToStop)
            failed(State::Stopping);
    });
}

void MyDeviceModel::toggleMyDevice()
{
    if (m_state != State::Idle)
        return;
    if (m_isOn) {
        setState(State::Asking);
        return;
    }
    setState(State::Starting);
    m_server.startServer(this, [this] { failed(State::Starting); });
}

void MyDeviceModel::confirmStop(bool confirmed)
{
    // It may have gone off by itself meanwhile.
    if (m_state != State::Asking)
        return;
    setState(confirmed ? State::Stopping : State::Idle);
    if (confirmed)
        m_server.stopServer(this, [this] { failed(State::Stopping); });
}

void MyDeviceModel::resetServices()
{
    m_serverUi.order(QLatin1StringView("resetServices"), {},
                     AppLocalizations::current().my_device_details_diagnostics_reset_services());
}

void MyDeviceModel::reported(bool isOn)
{
    m_isOn = isOn;
    // Told once more that it runs, somebody who is about to stop it still is.
    if (!isOn || m_state == State::Starting)
        m_state = State::Idle;
    emit changed();
}

void MyDeviceModel::failed(State state)
{
    if (m_state != state)
        return;
    setState(State::Idle);
    if (state == State::Starting)
        emit failedToStart();
    else
        emit failedToStop();
}

void MyDeviceModel::setState(State state)
{
    m_state = state;
    emit changed();
}
