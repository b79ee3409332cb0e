#pragma once

#include "platform/window/PopupOf.h"

#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>

// Which item of a view's content has the keyboard, so that the view can bring it into sight.
class FocusWithin
{
public:
    QQuickItem *item() const { return m_item; }

    // Whether it has moved there. When a menu, a dialog or another window gives it back, it hasn't: people may have
    // scrolled on.
    bool hasMoved(const QQuickItem &content)
    {
        QQuickItem *focused = content.window()->activeFocusItem();
        if (!focused || focused == content.window()->contentItem() || focused == m_item)
            return false;
        const bool isWithin = content.isAncestorOf(focused);
        if (isWithin)
            m_item = focused;
        else if (!popupOf(focused))
            m_item = nullptr;
        return isWithin;
    }

private:
    QPointer<QQuickItem> m_item;
};
