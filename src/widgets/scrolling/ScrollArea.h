#pragma once

#include "WithoutMouseDrag.h"

// Content that scrolls. What gets the focus in it scrolls into view.
class ScrollArea : public WithoutMouseDrag<QQuickFlickable>
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit ScrollArea(QQuickItem *parent = nullptr);

    Q_INVOKABLE void showItem(QQuickItem *item);

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void followFocus();

    QMetaObject::Connection m_focus;
};
