#include "LoomFocusManager.h"

#include "LoomWindowManager.h"

#include <QQuickWindow>

// Only these know which popups are just closing, and in which order they lie.
#include <private/qquickitem_p.h>
#include <private/qquickoverlay_p.h>
#include <private/qquickpopup_p_p.h>

LoomFocusManager::LoomFocusManager(LoomWindowManager &windowManager, QQuickWindow &window)
    : m_window(window), m_last(focused())
{
    connect(&window, &QQuickWindow::activeFocusItemChanged, this, &LoomFocusManager::followKeyboard);
    // Once it has come to rest: on its way it passes through what stands around.
    connect(&window, &QQuickWindow::activeFocusItemChanged, this, &LoomFocusManager::keepInFront, Qt::QueuedConnection);
    windowManager.addListener(this);
}

void LoomFocusManager::followKeyboard()
{
    if (QQuickItem *item = focused())
        m_last = item;
}

// The root item has the focus only when nobody else wants it.
QQuickItem *LoomFocusManager::focused() const
{
    QQuickItem *item = m_window.activeFocusItem();
    return item == m_window.contentItem() ? nullptr : item;
}

QQuickItem *LoomFocusManager::popupInFront() const
{
    const QList<QQuickItem *> popups =
        QQuickItemPrivate::get(QQuickOverlay::overlay(&m_window))->paintOrderChildItems();
    for (auto item = popups.rbegin(); item != popups.rend(); ++item) {
        auto *popup = qobject_cast<QQuickPopup *>((*item)->parent());
        if (popup && popup->isVisible() && popup->hasFocus()
            && QQuickPopupPrivate::get(popup)->transitionState != QQuickPopupPrivate::ExitTransition)
            return *item;
    }
    return nullptr;
}

void LoomFocusManager::keepInFront()
{
    if (!m_window.isActive())
        return;
    QQuickItem *popup = popupInFront();
    if (popup && !popup->hasActiveFocus())
        popup->forceActiveFocus(Qt::PopupFocusReason);
    else if (!popup)
        restoreLastFocused();
}

void LoomFocusManager::restoreLastFocused()
{
    if (focused())
        return;
    QQuickItem *item = m_last;
    // What had the focus may have closed while the window was away, a dialog for example. An ApplicationWindow has an
    // item of its own for its content, which knows who comes next.
    if (!item || item->window() != &m_window || !item->isVisible() || !item->isEnabled())
        item = m_window.property("contentItem").value<QQuickItem *>();
    if (item)
        item->forceActiveFocus(Qt::ActiveWindowFocusReason);
}
