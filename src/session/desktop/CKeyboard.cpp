#include "CKeyboard.h"

#include "platform/window/PopupOf.h"

#include <QGuiApplication>
#include <QInputMethod>
#include <QQuickWindow>

CKeyboard::CKeyboard(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemAcceptsInputMethod);
}

CKeyboard::~CKeyboard()
{
    setHandlingKeys(false);
}

QQuickItem *CKeyboard::typingArea() const
{
    return window() ? window()->contentItem() : nullptr;
}

void CKeyboard::takeFocus()
{
    if (!popupOf(window()->activeFocusItem()))
        forceActiveFocus(Qt::MouseFocusReason);
}

QVariant CKeyboard::inputMethodQuery(Qt::InputMethodQuery query) const
{
    switch (query) {
    case Qt::ImEnabled:
        return true;
    case Qt::ImHints:
        // Passwords are typed on the remote computer too.
        return int(Qt::ImhSensitiveData | Qt::ImhNoPredictiveText | Qt::ImhNoAutoUppercase);
    default:
        return QQuickItem::inputMethodQuery(query);
    }
}

void CKeyboard::inputMethodEvent(QInputMethodEvent *event)
{
    if (m_isHandlingKeys)
        m_session->sendText(event->commitString());
}

void CKeyboard::componentComplete()
{
    QQuickItem::componentComplete();
    // It can have got the focus before it had its properties.
    setHandlingKeys(hasActiveFocus());
}

void CKeyboard::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemActiveFocusHasChanged)
        setHandlingKeys(data.boolValue);
    else if (change == ItemSceneChange)
        follow(data.window);
    else if (change == ItemVisibleHasChanged)
        // Hidden behind a prompt, it must not go on listening.
        setEnabled(data.boolValue);
    QQuickItem::itemChange(change, data);
}

void CKeyboard::setHandlingKeys(bool on)
{
    if (m_isHandlingKeys == on || !m_session)
        return;
    m_isHandlingKeys = on;
    // An accent that waits for its letter belongs to whoever had the keyboard then.
    QGuiApplication::inputMethod()->reset();
    if (on)
        m_session->startPlatformHandlingKeys(*this);
    else
        m_session->stopPlatformHandlingKeys();
}

void CKeyboard::follow(QQuickWindow *window)
{
    disconnect(m_focusMoves);
    // Later, when the focus has come to rest: on its way to a dialog it can pass through what stands around the desktop.
    if (window)
        m_focusMoves = connect(window, &QQuickWindow::activeFocusItemChanged, this, &CKeyboard::takeFocusBack,
                               Qt::QueuedConnection);
}

// Whoever takes typed text takes the focus, and may leave it to nobody afterwards.
void CKeyboard::takeFocusBack()
{
    const auto isLeft = [this] {
        const QQuickItem *owner = window() ? window()->activeFocusItem() : nullptr;
        // A loader has it when the window in it has been closed.
        return owner && (owner->isAncestorOf(this) || (owner->inherits("QQuickLoader") && !popupOf(owner)))
            && isVisible() && isEnabled();
    };
    if (!isLeft())
        return;
    // After a question that another of the session's windows has asked, it is that window's again.
    QQuickItem *page = nullptr;
    for (QQuickItem *item = parentItem(); item && item != window()->activeFocusItem(); item = item->parentItem()) {
        if (item->isFocusScope())
            page = item;
    }
    if (page)
        page->forceActiveFocus(Qt::OtherFocusReason);
    if (isLeft())
        forceActiveFocus(Qt::OtherFocusReason);
}
