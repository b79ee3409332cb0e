#pragma once

#include <QQuickItem>

// A group of items, its children, that wants to know when somebody presses elsewhere: `onPressedElsewhere: close()`. The
// press still does there what it does. What has popped up, such as a menu of the group's own, isn't elsewhere.
class PressRegion : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT

public:
    using QQuickItem::QQuickItem;

signals:
    void pressedElsewhere();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void follow(QPointF position);

    QMetaObject::Connection m_presses;
};
