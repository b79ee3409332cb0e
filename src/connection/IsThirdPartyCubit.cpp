#include "IsThirdPartyCubit.h"

#include "AllowDazozevionService.h"

#include "shell/Registry.h"

IsThirdPartyCubit::IsThirdPartyCubit(const AllowDazozevionService &service)
{
    connect(&service, &AllowDazozevionService::isThirdPartyStream, this, [this](bool isThirdParty) {
        if (m_state == isThirdParty)
            return;
        m_state = isThirdParty;
        emit stateChanged();
    });
}

IsThirdPartyCubit *IsThirdPartyCubit::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<IsThirdPartyCubit>();
}
