#pragma once

#include "WindowGeometry.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "shell/base/Debouncer.h"
#include "shell/window/LoomWindowListener.h"

#include <QQmlEngine>

class LoomWindowManager;

// The session's window as the host has to know it: its place, its focus, and the room that it has for the remote desktop
// (the client surface). The host resizes, moves and names it through here too.
class DesktopWindowModel : public QObject, public LoomWindowListener, public Shared<DesktopWindowModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isFocused READ isFocused NOTIFY isFocusedChanged)
    Q_PROPERTY(bool showsPanels READ showsPanels NOTIFY showsPanelsChanged)
public:
    DesktopWindowModel(BinaryMessenger &host, LoomWindowManager &window);
    ~DesktopWindowModel() override;

    bool isFocused() const { return m_isFocused; }
    // A session that people have left for another program shows only its desktop. The chat and the files come back a
    // moment after the focus, so that the click which brings it is for what could be seen.
    bool showsPanels() const { return m_isFocused && !m_panelsAway.isActive(); }
    // That click may be the first of two.
    Q_INVOKABLE void keepPanelsAway();
    QSizeF clientSurfaceSize() const { return m_clientSurface; }

    // Like the button in the window's frame.
    Q_INVOKABLE void close() { onWindowClose(); }

    // On every layout. What is told to the host waits for the end of a burst, but not for a new pixel ratio.
    void updateClientSize(double width, double height, double pixelRatio);

    // One of the two functions runs.
    void getWindowGeometry(std::function<void(WindowGeometry)> answer, std::function<void(const QString &)> failed);

    void onWindowMoved() override;
    void onWindowClose() override;
    void onEnterFullScreen() override;
    void onLeaveFullScreen() override;
    void onWindowFocus() override;
    void onWindowBlur() override;

signals:
    void isFocusedChanged();
    void showsPanelsChanged();
    // Also when the window is told of a focus that it had.
    void focusGained();

private:
    void updateWindowSize(QSizeF pixels);
    void setFullScreen(bool on);
    void setFocused(bool focused);
    void reportClientSurface(bool immediately = false);

    LoomWindowManager &m_window;
    MethodChannel m_events;
    MethodChannel m_commands;

    QSizeF m_clientSurface{0, 0};
    double m_pixelRatio = 1;
    Debouncer m_resized{std::chrono::milliseconds(150)};
    bool m_isFullScreen = false;
    // What depends on the focus is there before the window's first event.
    bool m_isFocused = true;
    QTimer m_panelsAway;
};
