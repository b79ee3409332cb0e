/*
 * Keeps whether the toolbar is pinned, and emits viewOpened when the window gains focus, or when
 * the canvas gets or loses its texture while the window has focus.
 */
#include "DesktopPageModel.h"

#include "DesktopCanvasModel.h"
#include "DesktopWindowModel.h"
#include "MultiWindowManager.h"

#include "platform/StorageManager.h"
#include "shell/Registry.h"

DesktopPageModel::DesktopPageModel(StorageManager &storage, MultiWindowManager &windows,
                                   const DesktopCanvasModel &canvas, const DesktopWindowModel &window)
    : m_window(window), m_storage(storage), m_windows(windows),
      m_pinned(storage.getBool(QStringLiteral("toolbarPinned")).value_or(true))
{
    connect(&canvas, &DesktopCanvasModel::hasTextureChanged, this, &DesktopPageModel::announceView);
    connect(&window, &DesktopWindowModel::focusGained, this, &DesktopPageModel::viewOpened);
}

DesktopPageModel *DesktopPageModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DesktopPageModel>();
}

void DesktopPageModel::announceView()
{
    if (m_window.isFocused())
        emit viewOpened();
}

void DesktopPageModel::savePinnedToolbarValue(bool pinned)
{
    m_pinned = pinned;
    emit pinnedChanged();
    // Stored before sendExtraDecoration(), which reads the same key again: the other way round the
    // host would get the height for the old choice.
    m_storage.setBool(QStringLiteral("toolbarPinned"), pinned);
    m_windows.sendExtraDecoration();
}
