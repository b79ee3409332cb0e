/*
 * Fills the registry that services() returns with the services of one window. There is one entry
 * function for each kind of window, and both run the shared set before adding their own. The
 * objects are handed over as bare pointers and nothing here deletes them.
 */
#include "ServiceLocator.h"

#include "connection/AllowDazozevionService.h"
#include "connection/DazozevionProgressService.h"
#include "connection/SecurityService.h"
#include "connection/UserPasswordService.h"
#include "shell/AnalyticsServiceImpl.h"
#include "shell/DazozevToDeviceService.h"
#include "shell/LogServiceImpl.h"
#include "shell/Registry.h"
#include "shell/ScrollbarVisibilityService.h"
#include "shell/ThemeService.h"
#include "shell/UriDazozevService.h"
#include "shell/WindowFocusService.h"
#include "shell/files/FilePicker.h"

namespace {

void initServiceLocatorCommon(BinaryMessenger &host)
{
    // The type is spelled out so that the service goes in as LogService; without it the argument
    // would make it LogServiceImpl.
    services().add<LogService>(new LogServiceImpl(host));
    services().add(new ThemeService(host));
    services().add<AnalyticsService>(new AnalyticsServiceImpl(host));
    services().add(new ScrollbarVisibilityService(host));
    // Passes the function itself, so this line doesn't yet ask for the session bus.
    services().add(new FilePicker(&QDBusConnection::sessionBus));
}

} // namespace

void initServiceLocatorDazozevApp(BinaryMessenger &host, LoomWindowManager &window)
{
    initServiceLocatorCommon(host);
    services().add(new WindowFocusService(window));
    services().add(new DazozevToDeviceService(host));
    services().add(new UriDazozevService(host));
}

void initServiceLocatorDazozevedViewer(BinaryMessenger &host, LoomWindowManager &window)
{
    initServiceLocatorCommon(host);
    services().add(new AllowDazozevionService(host, window));
    services().add(new SecurityService(host));
    services().add(new UserPasswordService(host));
    services().add(new DazozevionProgressService(host));
}
