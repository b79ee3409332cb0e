/*
 * Builds the modules of a session's window from three given values: the parts, the key forwarder
 * and the window id.
 */
#pragma once

#include "connection/ConnectionModule.h"
#include "main_window/MainWindowObjects.h"
#include "session/SessionModule.h"
#include "settings/SettingsModule.h"
#include "widgets/WidgetsModule.h"

// What lives as long as a session's window.
struct ViewerWindowObjects
{
    const WindowParts &parts;
    KeyForwarder &keys;
    int windowId;

    ShellModule common{parts};
    WidgetsModule widgets{parts};
    SettingsModule settings{parts, windowId};
    // Takes a reference to common, which therefore has to be declared above it.
    SessionModule session{parts, common, keys, windowId};
    ConnectionModule connection{parts};
};
