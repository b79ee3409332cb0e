#include "DazozevAppProviders.h"

#include "account/SignInModel.h"
#include "shell/AnalyticsService.h"
#include "shell/AppNavigationViewModel.h"
#include "shell/DazozevAppNavigationService.h"
#include "shell/LoomAppComms.h"
#include "shell/PortalModel.h"
#include "shell/Registry.h"

void DazozevAppProviders::ensureInitialized(BinaryMessenger &host, LoomWindowManager &window)
{
    auto &analytics = locate<AnalyticsService>();

    models().add(new AppNavigationViewModel(host, analytics));
    models().add(new SignInModel(host, analytics, window));
    models().add(new PortalModel(host));
    models().add(new LoomAppComms(host, window));

    // No page of its own yet: the account's pages and the server's status bring theirs.
    services().add(new DazozevAppNavigationService({}));
}
