/*
 * Keeps the one window of a test process, made when one of the three functions is first called and
 * shared by all of them. The members depend on those declared above them, so their order matters.
 */
#include "support/WindowHost.h"

#include "platform/storage/StorageManager.h"
#include "shell/ShellModule.h"
#include "shell/reporting/AnalyticsServiceImpl.h"
#include "shell/reporting/LogServiceImpl.h"
#include "shell/window/LoomWindowManager.h"

#include <QTemporaryDir>

namespace {

struct ProgramWindow
{
    FakeHost host;
    QTemporaryDir folder;
    StorageManager preferences{folder.filePath(QStringLiteral("preferences"))};
    // A member only so that init() runs after preferences is built and before the members below
    // are.
    bool isStored = (preferences.init(), true);
    LogServiceImpl log{host};
    AnalyticsServiceImpl analytics{host};
    LoomWindowManager window{host, [] { return std::optional(1.0); }};
    const WindowParts parts{host, window, preferences, analytics};
    ShellModule common{parts, [] { return QDBusConnection(QStringLiteral("none")); }};
};

ProgramWindow &programWindow()
{
    static ProgramWindow window;
    return window;
}

} // namespace

FakeHost &windowHost()
{
    return programWindow().host;
}

const WindowParts &windowParts()
{
    return programWindow().parts;
}

ShellModule &windowShell()
{
    return programWindow().common;
}
