#pragma once

#include "CDesktopModel.h"

#include <QPointer>
#include <QQuickItem>

// The remote desktop's place in the window's keyboard focus. While it has the focus, the remote computer gets the keys.
class CKeyboard : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CDesktopModel *session MEMBER m_session REQUIRED)

public:
    using QQuickItem::QQuickItem;
    ~CKeyboard() override;

protected:
    void componentComplete() override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void follow(QQuickWindow *window);
    void takeFocusBack();
    void setHandlingKeys(bool on);

    QPointer<CDesktopModel> m_session;
    QMetaObject::Connection m_focusMoves;
    bool m_isHandlingKeys = false;
};
