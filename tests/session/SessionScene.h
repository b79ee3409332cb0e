#pragma once

#include "SessionModels.h"

#include "support/QmlScene.h"
#include "support/WindowHost.h"

// A session's page in a small window, and what of the hands on it reaches the remote computer.
namespace SessionScene {

inline constexpr const char *page = "import Ostrane.Session\n DesktopPage { width: 800; height: 500 }";

inline void showDesktop(QSize drawn = {800, 500})
{
    const QVariantList place = values(drawn.width(), drawn.height(), drawn.width(), drawn.height(), 0, 0);
    windowHost().push(SessionChannels::allWindows, "updateTextureInfo", QVariantList{0} + place);
    windowHost().push(SessionChannels::texture, "updateTextureInfo", QVariantList{1} + place);
}

// Movements of the pointer don't count.
inline QStringList buttonsSent()
{
    QStringList sent;
    for (const FakeHost::Call &call : windowHost().take(SessionChannels::session)) {
        if (call.method != "pointerEvent" || call.argument.toList()[0] != 0)
            sent.append(call.method);
    }
    return sent;
}

} // namespace SessionScene
