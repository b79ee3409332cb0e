#pragma once

#include "DesktopInput.h"
#include "Questions.h"
#include "Refusal.h"
#include "Session.h"
#include "SignOn.h"
#include "WindowPlacement.h"

#include "host/file_transfer/FileTransfer.h"
#include "host/session/controls/Annotation.h"
#include "host/session/controls/Chat.h"
#include "host/session/controls/Elevation.h"
#include "host/session/controls/Keystrokes.h"
#include "host/session/controls/LocalInputLock.h"
#include "host/session/controls/Monitors.h"
#include "host/session/controls/Recorder.h"
#include "host/session/controls/Restart.h"
#include "host/session/controls/Scaling.h"
#include "host/session/controls/SessionFacts.h"
#include "host/session/controls/SessionSound.h"
#include "host/settings/DeviceRecord.h"
#include "host/settings/Parameters.h"
#include "host/settings/SettingsHelp.h"
#include "host/windows/WindowFeatures.h"

// What the host does for each window of a session. To add a feature:
//   1. Write a class that derives from Feature, in its feature's folder. Its constructor takes the window, and what it
//      needs of the session and of the features that stand above it here.
//   2. Give it a HostChannel for each channel, and each call that the window makes there one on(). Whoever calls
//      anything else gets an error, and the console a line.
//   3. Push in start() what the window has to know before it shows itself, and in showDesktop() what it may offer once
//      the remote desktop is there.
//   4. What all windows of the session share belongs to Session, what all sessions share into HostParts.h. A Command
//      and a FeatureOption in its .cpp make it do something from the console and the command line.
//   5. Give it a member here, with its kind.
struct SessionFeatures
{
    FeatureWindow &window;
    Session &session;

    WindowFeatures common{window};

    // session/
    WindowPlacement placement{window};

    // session/controls/
    Refusing refusing{window};
    Annotation annotation{window, session.scene().drawing(), refusing};
    DesktopInput input{window, session.scene(), annotation};
    LocalInputLock localInput{window, refusing};
    Scaling scaling{window, refusing};
    SessionSound sound{window, refusing};
    Keystrokes keystrokes{window, session.scene(), refusing};
    Monitors monitors{window, session.device().monitors, refusing};
    Chat chat{window, session.device().name, session.scene(), refusing};
    Recorder recorder{window, session.device().name, refusing};
    Elevation elevation{window, refusing, common.messages};
    Restart restart{window, session.device().name, refusing, elevation, common.messages};
    SessionFacts facts{window, session.device()};

    // settings/
    Parameters deviceSettings{window, QStringLiteral("com.ostrane.dazozev/connSettings"), session.device().uuid};
    DeviceRecord deviceRecord{window, deviceSettings, session.device().uuid};
    Theme theme{window};

    // file_transfer/
    FileTransfer files{window, session.device()};

    // What comes before the desktop.
    Questions questions{window};
    SignOn signOn{window, session.device(), common.messages, questions};
    Refusal refusal{window};
};
