#include "support/WindowHost.h"

#include "shell/AnalyticsServiceImpl.h"
#include "shell/LogServiceImpl.h"
#include "shell/Registry.h"

FakeHost &windowHost()
{
    static FakeHost host;
    static const bool once = [] {
        services().add<LogService>(new LogServiceImpl(host));
        services().add<AnalyticsService>(new AnalyticsServiceImpl(host));
        return true;
    }();
    Q_UNUSED(once);
    return host;
}
