#include "support/WindowHost.h"

#include "shell/AnalyticsServiceImpl.h"
#include "shell/LogServiceImpl.h"
#include "shell/Registry.h"
#include "shell/ScrollbarVisibilityService.h"
#include "shell/ThemeService.h"

namespace {

struct CommonServices
{
    CommonServices()
    {
        services().add<LogService>(&log);
        services().add(&theme);
        services().add<AnalyticsService>(&analytics);
        services().add(&scrollbars);
    }

    FakeHost host;
    LogServiceImpl log{host};
    ThemeService theme{host};
    AnalyticsServiceImpl analytics{host};
    ScrollbarVisibilityService scrollbars{host};
};

} // namespace

FakeHost &windowHost()
{
    static CommonServices window;
    return window.host;
}
