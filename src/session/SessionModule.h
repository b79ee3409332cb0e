/*
 * Builds the models of one session window and holds them by value, so they live and die together.
 * Whoever creates it supplies the first four members; the rest follow from their initialisers, in
 * the order of declaration. That order matters, since several models take references to earlier
 * ones, and members are destroyed in reverse, so a model goes before those it refers to.
 */
#pragma once

#include "platform/window/KeyForwarder.h"
#include "session/controls/annotation/AnnotationModel.h"
#include "session/controls/audio/AudioSettingsModel.h"
#include "session/controls/chat/ChatModel.h"
#include "session/controls/disconnect/DisconnectDialogViewModel.h"
#include "session/controls/elevate/ElevateModel.h"
#include "session/controls/elevate/ElevationModel.h"
#include "session/controls/full_screen/FullScreenModel.h"
#include "session/controls/keystrokes/KeyComboModel.h"
#include "session/controls/keystrokes/SendClipboardKeystrokesModel.h"
#include "session/controls/keystrokes/SendPasswordKeystrokesModel.h"
#include "session/controls/local_input/LocalInputCubit.h"
#include "session/controls/monitors/MonitorSelectModel.h"
#include "session/controls/reboot/RebootModel.h"
#include "session/controls/recorder/ScreenRecorderModel.h"
#include "session/controls/scaling/ScalingModel.h"
#include "session/controls/session_info/SessionInfoModel.h"
#include "session/desktop/BumpScrollSpeedModel.h"
#include "session/desktop/CDesktopModel.h"
#include "session/desktop/DesktopCanvasModel.h"
#include "session/desktop/DesktopPageModel.h"
#include "session/file_transfer/FileManagerModel.h"
#include "session/support/FernModel.h"
#include "session/toolbar/UnpinnedToolbarModel.h"
#include "session/windows/DesktopWindowModel.h"
#include "session/windows/MultiWindowManager.h"
#include "shell/ShellModule.h"

struct SessionModule
{
    // These three are only referred to, so they must outlive the struct.
    const WindowParts &parts;
    ShellModule &common;
    KeyForwarder &keys;
    // 0 is the session's first window; the others show further monitors.
    int windowId;

    DesktopCanvasModel canvas{parts.host};
    DesktopWindowModel window{parts.host, parts.window};
    // Needs window above it and is itself needed by page below.
    MultiWindowManager windows{parts.host, window, windowId};
    DesktopPageModel page{parts.preferences, windows, canvas, window, parts.analytics};
    // Must stay above disconnecting, which closes the session through it. The id is the same one
    // that windows gets.
    CDesktopModel session{parts.host, keys, windowId};
    BumpScrollSpeedModel bumpScrollSpeed{parts.host};
    UnpinnedToolbarModel floatingToolbar{parts.preferences, parts.window};

    // The controls, each with a button in toolbar/SessionButtons.qml.
    DisconnectDialogViewModel disconnecting{session};
    FullScreenModel fullScreen{parts.window};
    KeyComboModel keyCombo{parts.host};
    SendPasswordKeystrokesModel passwordKeystrokes{parts.host};
    SendClipboardKeystrokesModel clipboardKeystrokes{parts.host};
    LocalInputCubit localInput{parts.host};
    ScalingModel scaling{parts.host};
    AudioSettingsModel audio{parts.host};
    MonitorSelectModel monitors{parts.host};
    ChatModel chat{parts.host};
    // Takes the window model declared above, and files from common, which this struct doesn't own.
    ScreenRecorderModel recorder{parts.host, window, common.files};
    ElevateModel elevate{parts.host};
    ElevationModel elevation{parts.host};
    RebootModel reboot{parts.host};
    AnnotationModel annotation{parts.host};
    SessionInfoModel sessionInfo{parts.host};
    FileManagerModel files{parts.host};

    // Its window is the one from parts, not the model declared above.
    FernModel support{parts.host, parts.window};
};
