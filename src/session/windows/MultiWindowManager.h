#pragma once

#include "TextureInfo.h"
#include "WindowGeometry.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QHash>
#include <QQmlEngine>

#include <functional>
#include <optional>

class DesktopWindowModel;

// A session can show the remote computer in several windows, each a process of its own. This one tells the host of its
// window, and knows the others as the host tells of them.
class MultiWindowManager : public QObject, public Shared<MultiWindowManager>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // The main viewer window's id is 0.
    MultiWindowManager(BinaryMessenger &host, DesktopWindowModel &window, int windowId);

    int windowId() const { return m_windowId; }

    // `then` runs once the host has answered, whatever it says.
    using Then = std::function<void()>;
    // How much of the window is taken from the desktop.
    void sendExtraDecoration(double height, Then then);
    // Announces a sub-window; the main viewer window needs no announcing.
    void windowCreated(Then then);
    // How far this window's desktop is scrolled.
    Q_INVOKABLE void sendScrollOffset(QPointF offset);
    // The desktop is shown anew, from its top. Whoever knows it scrolled hears of it.
    Q_INVOKABLE void resetScrollOffset();
    // All that the host has to know of this window.
    Q_INVOKABLE void synchroniseWindowData();

    // Zero for a window of which nothing is known.
    QPointF getScrollOffset(int window) const { return m_scrollOffsets.value(window); }
    TextureInfo getTextureInfo(int window) const { return m_textures.value(window); }
    WindowGeometry getWindowGeometry(int window) const;
    // Where the window's texture lies in its client surface.
    QRectF getTextureRect(int window) const;
    // The window that was in front last comes first.
    QList<int> getFocusStack() const;

    // The place on the remote desktop under a point of this window's client surface, in the remote computer's pixels. A
    // drag may have left the window: over another one of the session it goes on there, otherwise along this one's edge.
    // Nothing as long as it isn't known which part of the desktop the window shows.
    std::optional<QPointF> toDesktop(QPointF point) const;

private:
    // Another window under a point of this one's client surface, and the point in that one's.
    std::optional<std::pair<int, QPointF>> windowUnder(QPointF point) const;

    MethodChannel m_outgoing;
    MethodChannel m_incoming;
    MethodChannel m_creation;
    DesktopWindowModel &m_window;
    const int m_windowId;

    // By window. Those of closed ones stay.
    QHash<int, QSizeF> m_sizes;
    QHash<int, QPointF> m_positions;
    QHash<int, TextureInfo> m_textures;
    QHash<int, QPointF> m_scrollOffsets;
    QList<int> m_focusStack;
};
