#pragma once

#include "platform/window/Shared.h"
#include "session/windows/MultiWindowManager.h"

#include <QQmlEngine>

class AnalyticsService;
class DesktopCanvasModel;
class DesktopWindowModel;
class StorageManager;

// The page of a running session: whether its toolbar has a place of its own above the desktop, as the user has left it
// last.
class DesktopPageModel : public QObject, public Shared<DesktopPageModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool pinned READ pinned NOTIFY pinnedChanged)
    // How much of the window the pinned toolbar has for itself.
    Q_PROPERTY(double toolbarHeight READ toolbarHeight NOTIFY pinnedChanged)
public:
    DesktopPageModel(StorageManager &storage, MultiWindowManager &windows, const DesktopCanvasModel &canvas,
                     const DesktopWindowModel &window, AnalyticsService &analytics);

    bool pinned() const { return m_pinned; }
    static constexpr int pinnedHeight = 30;
    double toolbarHeight() const { return m_pinned ? pinnedHeight : 0; }
    Q_INVOKABLE void savePinnedToolbarValue(bool pinned);
    // So that the host makes room for the toolbar. `then` runs once it has answered.
    void sendExtraDecoration(MultiWindowManager::Then then = {});
    // There is something new to see: the page itself, or the picture on it.
    Q_INVOKABLE void announceView();

signals:
    void pinnedChanged();

private:
    // The user has the page before them.
    void openView();

    AnalyticsService &m_analytics;
    const DesktopWindowModel &m_window;
    StorageManager &m_storage;
    MultiWindowManager &m_windows;
    bool m_pinned;
};
