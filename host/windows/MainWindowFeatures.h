#pragma once

#include "Pages.h"
#include "WindowFeatures.h"

#include "host/account/Account.h"
#include "host/account/Invitations.h"
#include "host/account/JoiningTeam.h"
#include "host/code_dazozev/Codes.h"
#include "host/devices/ComputerAccess.h"
#include "host/devices/Connecting.h"
#include "host/devices/DeviceAccess.h"
#include "host/devices/DeviceSearch.h"
#include "host/devices/Folders.h"
#include "host/devices/Scopes.h"
#include "host/my_device/People.h"
#include "host/my_device/Server.h"
#include "host/notifications/Notifications.h"
#include "host/settings/DeviceRecord.h"
#include "host/settings/MasterPassword.h"
#include "host/settings/Parameters.h"
#include "host/settings/Places.h"
#include "host/settings/SettingsHelp.h"
#include "host/support/SupportTeams.h"

// What the host does for the main window. To add a feature:
//   1. Write a class that derives from Feature, in its feature's folder. Its constructor takes the window, and the
//      features that stand above it here as far as it needs them.
//   2. Give it a HostChannel for each channel, and each call that the window makes there one on(). Whoever calls
//      anything else gets an error, and the console a line.
//   3. Push in start() what the window has to know from its start on. After a change of the account, which tells
//      Account::changed(), push that again.
//   4. What it remembers from run to run goes into state(), what several windows share into HostParts.h. A Command and
//      a FeatureOption in its .cpp make it do something from the console and the command line.
//   5. Give it a member here, with its kind. Features start in this order, so it stands below what the window has to
//      know first.
// Its demo data are a file of host/data/, which readData() reads.
struct MainWindowFeatures
{
    FeatureWindow &window;

    WindowFeatures common{window};

    // account/
    Account account{window};
    Invitations invitations{window, account};

    // devices/
    ComputerAccess access{window};
    Folders folders{window, account};
    Scopes scopes{window, account};
    DeviceAccess devices{window, account, scopes};
    DeviceSearch search{window, account};
    Connecting connecting{window};

    // support/
    SupportTeams supportTeams{window, account};

    // settings/
    Parameters settings{window, QStringLiteral("com.ostrane.dazozev/outboundSettings"), window.host.settings.outbound};
    Parameters serverSettings{window, QStringLiteral("com.ostrane.dazozev/serverSettings"),
                              window.host.settings.server};
    Parameters deviceSettings{window, QStringLiteral("com.ostrane.dazozev/connSettings"), QString()};
    DeviceRecord deviceRecord{window, deviceSettings, {}};
    Theme theme{window};
    Proxy proxy{window, QStringLiteral("com.ostrane.dazozev/proxySettings"), window.host.settings.outbound};
    Proxy serverProxy{window, QStringLiteral("com.ostrane.dazozev/serverProxySettings"), window.host.settings.server};
    MasterPassword masterPassword{window};
    LogPlace logPlace{window, QStringLiteral("com.ostrane.dazozev/outboundLog"), QStringLiteral("ostrane.log")};
    LogPlace serverLogPlace{window, QStringLiteral("com.ostrane.dazozev/serverLog"),
                            QStringLiteral("ostrane-server.log")};
    RecordingPlace recordings{window};
    PrintingHelp printing{window};
    BlankScreenCheck blankScreen{window};
    Forgetting forgetting{window};
    AboutText about{window};

    // notifications/
    Notifications notifications{window};
    MasterPasswordQuestion masterPasswordQuestion{window};

    // my_device/, code_dazozev/
    Server server{window};
    People people{window, server};
    JoiningTeam joining{window, server, people};
    Codes codes{window, server, common.messages};

    // The page starts the window: all others come before it.
    Pages pages{window};
};
