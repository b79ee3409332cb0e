/*
 * Keeps the last flag that the service sent, and announces it only when it differs from the one
 * before.
 */
#include "IsThirdPartyCubit.h"

#include "connection/refusal/AllowDazozevionService.h"

IsThirdPartyCubit::IsThirdPartyCubit(const AllowDazozevionService &service)
{
    connect(&service, &AllowDazozevionService::isThirdPartyStream, this, [this](bool isThirdParty) {
        if (m_state == isThirdParty)
            return;
        m_state = isThirdParty;
        emit stateChanged();
    });
}
