#pragma once

#include "platform/HostLink.h"
#include "platform/KeyForwarder.h"
#include "platform/StorageManager.h"
#include "platform/WindowAdaptor.h"
#include "session/CDesktopModel.h"
#include "session/DesktopCanvasModel.h"
#include "session/DesktopPageModel.h"
#include "session/DesktopWindowModel.h"
#include "session/DisconnectDialogViewModel.h"
#include "session/FullScreenModel.h"
#include "session/KeyComboModel.h"
#include "session/MultiWindowManager.h"
#include "session/SendClipboardKeystrokesModel.h"
#include "session/SendPasswordKeystrokesModel.h"
#include "shell/LoomWindowManager.h"
#include "support/FakeHost.h"

#include <QTemporaryDir>

#include <sys/socket.h>

// The models of one session window, with the host that they talk to. Keys go over a link of their own.
struct SessionModels
{
    explicit SessionModels(FakeHost &messenger, int id = 0) : host(messenger), windowId(id)
    {
        host.answer(WindowAdaptor::channel, QStringLiteral("getGeometry"),
                    QVariantMap{{"posX", 10.0}, {"posY", 20.0}, {"width", 900.0}, {"height", 600.0}});
        for (const char *command : {"setSize", "setAlignment", "setTitle", "setPosition", "setFullScreen"})
            host.answer(WindowAdaptor::channel, command);
        storage.init();
        keyboardsEnd.start();
    }

    struct SocketPair
    {
        SocketPair() { socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends); }
        int ends[2];
    };

    FakeHost &host;
    const int windowId;
    QTemporaryDir folder;
    StorageManager storage{folder.filePath("preferences")};
    const SocketPair sockets;
    HostLink link{sockets.ends[0]};
    HostLink keyboardsEnd{sockets.ends[1]};
    KeyForwarder keys{link};
    LoomWindowManager windowManager{host, [] { return std::optional(1.0); }};

    DesktopCanvasModel canvas{host};
    FullScreenModel fullScreen{windowManager};
    CDesktopModel session{host, keys, windowId};
    DisconnectDialogViewModel disconnecting{session};
    DesktopWindowModel window{host, windowManager};
    MultiWindowManager windows{host, storage, window, windowId};
    DesktopPageModel page{storage, windows, canvas, window};
    KeyComboModel keyCombo{host};
    SendPasswordKeystrokesModel passwordKeystrokes{host};
    SendClipboardKeystrokesModel clipboardKeystrokes{host};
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
