#include "LoomFocusManager.h"

#include "LoomWindowManager.h"

#include <QQuickWindow>

LoomFocusManager::LoomFocusManager(LoomWindowManager &windowManager, QQuickWindow &window)
    : m_window(window), m_last(focused())
{
    connect(&window, &QQuickWindow::activeFocusItemChanged, this, [this] {
        if (QQuickItem *item = focused())
            m_last = item;
    });
    windowManager.addListener(this);
}

// The root item has the focus only when nobody else wants it.
QQuickItem *LoomFocusManager::focused() const
{
    QQuickItem *item = m_window.activeFocusItem();
    return item == m_window.contentItem() ? nullptr : item;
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
