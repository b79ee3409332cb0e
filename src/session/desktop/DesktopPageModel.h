#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class AnalyticsService;
class DesktopCanvasModel;
class DesktopWindowModel;
class MultiWindowManager;
class StorageManager;

// The page of a running session: whether its toolbar has a place of its own above the desktop, as the user has left it
// last.
class DesktopPageModel : public QObject, public Shared<DesktopPageModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool pinned READ pinned NOTIFY pinnedChanged)
public:
    DesktopPageModel(StorageManager &storage, MultiWindowManager &windows, const DesktopCanvasModel &canvas,
                     const DesktopWindowModel &window, AnalyticsService &analytics);

    bool pinned() const { return m_pinned; }
    Q_INVOKABLE void savePinnedToolbarValue(bool pinned);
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
