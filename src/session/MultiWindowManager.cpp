/*
 * Tells the host about this window: that it exists, and how much height the pinned toolbar takes.
 * Callers continue in a callback once the host has replied, and a failed reply counts like any
 * other.
 */
#include "MultiWindowManager.h"

#include "platform/StorageManager.h"

namespace {

constexpr double pinnedToolbarHeight = 30;

} // namespace

MultiWindowManager::MultiWindowManager(BinaryMessenger &host, StorageManager &storage, int windowId)
    : m_outgoing(host, QStringLiteral("com.ostrane.viewer/multiWindowManager")),
      m_creation(host, QStringLiteral("com.ostrane.viewer/multiWindowCreation")), m_storage(storage),
      m_windowId(windowId)
{
}

void MultiWindowManager::sendExtraDecoration(Then then)
{
    // Unlike the desktop page, which shows the toolbar pinned until the user has decided otherwise.
    const bool pinned = m_storage.getBool(QStringLiteral("toolbarPinned")).value_or(false);
    // With the toolbar pinned, window 2 sends 2, 0 and 30; unpinned, it sends 2, 0 and 0.
    m_outgoing.call(QLatin1StringView("updateExtraDecorationSize"),
                    values(m_windowId, 0.0, pinned ? pinnedToolbarHeight : 0.0), this,
                    [then = std::move(then)](const MethodReply &) {
                        if (then)
                            then();
                    });
}

void MultiWindowManager::windowCreated(Then then)
{
    // Runs before this method returns. Here `then` must hold a function, as it isn't tested for
    // being empty.
    if (m_windowId == 0)
        return then();
    m_creation.call(QLatin1StringView("windowCreated"), m_windowId, this, [then](const MethodReply &) { then(); });
}
