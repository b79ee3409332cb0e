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
    // A press beside the desktop, on the toolbar for example, doesn't end the typing there.
    Q_PROPERTY(QQuickItem *typingArea READ typingArea CONSTANT)
    // What is typed here is the remote computer's, Enter too: nothing that appears in this window is its answer.
    Q_PROPERTY(bool leadsElsewhere READ leadsElsewhere CONSTANT)

public:
    explicit CKeyboard(QQuickItem *parent = nullptr);
    ~CKeyboard() override;

    QQuickItem *typingArea() const;
    bool leadsElsewhere() const { return true; }

    // From whoever has it, but a popup.
    Q_INVOKABLE void takeFocus();

    // Letters that take more than one key, such as those with an accent, are put together on this side.
    QVariant inputMethodQuery(Qt::InputMethodQuery query) const override;

protected:
    void inputMethodEvent(QInputMethodEvent *event) override;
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
