#include "AllowDazozevionErrorBloc.h"

#include "AllowDazozevionService.h"

AllowDazozevionErrorBloc::AllowDazozevionErrorBloc(AllowDazozevionService &service) : m_service(service)
{
    connect(&service, &AllowDazozevionService::errorStream, this, [this](AllowDazozevionErrorState::State error) {
        if (m_state == error)
            return;
        m_state = error;
        emit stateChanged();
    });
}

void AllowDazozevionErrorBloc::startAbSignIn()
{
    m_service.startAbSignIn();
}

void AllowDazozevionErrorBloc::close()
{
    m_service.close();
}
