/*
 * Keeps the pinned state of the toolbar the same in this object, in QML, in the storage and in the
 * room that the host leaves for it. It also reports a view of the session when the window gains
 * the focus, or when the picture comes or goes while the window has it.
 */
#include "DesktopPageModel.h"

#include "DesktopCanvasModel.h"

#include "platform/storage/StorageManager.h"
#include "session/windows/DesktopWindowModel.h"
#include "shell/reporting/AnalyticsService.h"

namespace {

const QString pinnedKey = QStringLiteral("toolbarPinned");

} // namespace

// Where nothing has been stored yet, the toolbar starts pinned.
DesktopPageModel::DesktopPageModel(StorageManager &storage, MultiWindowManager &windows,
                                   const DesktopCanvasModel &canvas, const DesktopWindowModel &window,
                                   AnalyticsService &analytics)
    : m_analytics(analytics), m_window(window), m_storage(storage), m_windows(windows),
      m_pinned(storage.getBool(pinnedKey).value_or(true))
{
    connect(&canvas, &DesktopCanvasModel::hasTextureChanged, this, &DesktopPageModel::announceView);
    connect(&window, &DesktopWindowModel::focusGained, this, &DesktopPageModel::openView);
}

void DesktopPageModel::announceView()
{
    if (m_window.isFocused())
        openView();
}

void DesktopPageModel::openView()
{
    m_analytics.openView(QStringLiteral("connectedSession"));
}

void DesktopPageModel::savePinnedToolbarValue(bool pinned)
{
    // The member has to change first: the toolbar's height is worked out from it, 30 when pinned
    // and 0 when not, both for QML and for the host.
    m_pinned = pinned;
    emit pinnedChanged();
    m_storage.setBool(pinnedKey, pinned);
    sendExtraDecoration();
}

void DesktopPageModel::sendExtraDecoration(MultiWindowManager::Then then)
{
    m_windows.sendExtraDecoration(toolbarHeight(), std::move(then));
}
