#include "AddDeviceFlow.h"

#include "InviteUsersBloc.h"

#include "account/SignInModel.h"
#include "shell/host_services/DazozevToDeviceService.h"
#include "shell/navigation/DazozevAppNavigationService.h"

AddDeviceFlow::AddDeviceFlow(const SignInModel &account, InviteUsersBloc &invitations,
                             DazozevToDeviceService &connecting, DazozevAppNavigationService &routes)
    : m_invitations(invitations), m_connecting(connecting), m_routes(routes)
{
    connect(&account, &SignInModel::signedOut, this, &AddDeviceFlow::leave);
}

void AddDeviceFlow::close()
{
    m_invitations.cancel();
    leave();
}

void AddDeviceFlow::connectTo(const QString &address, const QString &name)
{
    if (!canConnect(address))
        return;
    if (name.trimmed().isEmpty())
        m_connecting.dazozevWithHost(address.trimmed());
    else
        m_connecting.dazozevWithHost(address.trimmed(), name.trimmed());
    leave();
}

void AddDeviceFlow::leave()
{
    m_routes.removeRoute(AppRoutes::AddDevice);
}
