#pragma once

#include "platform/window/KeyForwarder.h"
#include "platform/window/WindowAdaptor.h"
#include "session/SessionModule.h"
#include "support/LinkPair.h"
#include "support/TestWindow.h"

// The models of one session window, with the host that they talk to. Keys go over a link of their own.
struct SessionModels
{
    explicit SessionModels(FakeHost &messenger, int id = 0) : parts(messenger), windowId(id)
    {
        host.answer(WindowAdaptor::channel, QStringLiteral("getGeometry"),
                    QVariantMap{{"posX", 10.0}, {"posY", 20.0}, {"width", 900.0}, {"height", 600.0}});
        for (const char *command : {"setSize", "setAlignment", "setTitle", "setPosition", "setFullScreen"})
            host.answer(WindowAdaptor::channel, command);
    }

    TestWindow parts;
    FakeHost &host = parts.host;
    StorageManager &storage = parts.preferences;
    const int windowId;
    const LinkPair link;
    HostLink &keyboardsEnd = *link.host;
    KeyForwarder keys{*link.window};

    ShellModule common{parts.parts};
    SessionModule module{parts.parts, common, keys, windowId};
    DesktopCanvasModel &canvas = module.canvas;
    FullScreenModel &fullScreen = module.fullScreen;
    CDesktopModel &session = module.session;
    DisconnectDialogViewModel &disconnecting = module.disconnecting;
    DesktopWindowModel &window = module.window;
    MultiWindowManager &windows = module.windows;
    DesktopPageModel &page = module.page;
    UnpinnedToolbarModel &floatingToolbar = module.floatingToolbar;
    KeyComboModel &keyCombo = module.keyCombo;
    SendPasswordKeystrokesModel &passwordKeystrokes = module.passwordKeystrokes;
    SendClipboardKeystrokesModel &clipboardKeystrokes = module.clipboardKeystrokes;
};

namespace SessionChannels {
inline const QString texture = QStringLiteral("com.ostrane.viewer/updateTexInfoCh");
inline const QString session = QStringLiteral("com.ostrane.viewer/CDesktopChannel");
inline const QString windowEvents = QStringLiteral("com.ostrane.viewer/windowEventsCh");
inline const QString desktopWindow = QStringLiteral("com.ostrane.viewer/desktopWindow");
inline const QString ownWindow = QStringLiteral("com.ostrane.viewer/multiWindowManager");
inline const QString allWindows = QStringLiteral("com.ostrane.viewer/multiWindowManagerCh");
inline const QString keyHandler = QStringLiteral("com.ostrane.viewer/keyHandler");
} // namespace SessionChannels
