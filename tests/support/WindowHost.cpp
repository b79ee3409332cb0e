#include "support/WindowHost.h"

#include "shell/AnalyticsServiceImpl.h"
#include "shell/LogServiceImpl.h"
#include "shell/Registry.h"
#include "shell/ScrollbarVisibilityService.h"
#include "shell/ThemeService.h"

FakeHost &windowHost()
{
    static FakeHost host;
    static const bool once = [] {
        services().add<LogService>(new LogServiceImpl(host));
        services().add(new ThemeService(host));
        services().add<AnalyticsService>(new AnalyticsServiceImpl(host));
        services().add(new ScrollbarVisibilityService(host));
        return true;
    }();
    Q_UNUSED(once);
    return host;
}
