#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QPointF>
#include <QQmlEngine>

class KeyForwarder;
class QQuickItem;

// What this window asks of the session: pointer and wheel, the keyboard, and its end. Positions are in the remote
// computer's pixels.
class CDesktopModel : public QObject, public Shared<CDesktopModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    CDesktopModel(BinaryMessenger &host, KeyForwarder &keys, int windowId);

    // `buttons` are those that are held: 1 primary, 2 secondary, 4 middle, 8 back, 16 forward.
    void pointerEvent(int buttons, QPointF position);
    // `delta` is in this window's logical pixels.
    void onPointerZoomUpdateEvent(QPointF delta, QPointF position);
    void closeSession();

    // From now on the remote computer gets what is typed, as long as `desktop` has the keyboard focus.
    void startPlatformHandlingKeys(QQuickItem &desktop);
    void stopPlatformHandlingKeys();
    // What several keys have made together, such as a letter with its accent.
    void sendText(const QString &text);

private:
    MethodChannel m_session;
    MethodChannel m_keyHandler;
    KeyForwarder &m_keys;
    const int m_windowId;
};
