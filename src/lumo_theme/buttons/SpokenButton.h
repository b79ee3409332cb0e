#pragma once

// Only a type derived from Qt's own can carry out what a screen reader asks for.
#include <private/qaccessiblequickitem_p.h>
#include <private/qquickabstractbutton_p.h>
#include <private/qquickitem_p.h>
#include <private/qquickpage_p.h>

// What screen readers and voice control get of anything to press. Qt offers them a press, but does nothing then.
class SpokenButton : public QAccessibleQuickItem
{
public:
    using QAccessibleQuickItem::QAccessibleQuickItem;

    // Call it before the first window is shown.
    static void install()
    {
        QAccessible::installFactory([](const QString &, QObject *object) -> QAccessibleInterface * {
            auto *item = qobject_cast<QQuickItem *>(object);
            if (!item || !QQuickItemPrivate::get(item)->isAccessible || qobject_cast<QQuickPage *>(item))
                return nullptr;
            if (auto *button = qobject_cast<QQuickAbstractButton *>(item))
                return new SpokenButton(button);
            // Qt comes to the same, but first it looks through all plugins for each of the item's classes.
            return new QAccessibleQuickItem(item);
        });
    }

    void doAction(const QString &name) override
    {
        auto *button = static_cast<QQuickAbstractButton *>(object());
        if (name != pressAction() && name != toggleAction())
            QAccessibleQuickItem::doAction(name);
        else if (button->isEnabled())
            emit button->clicked();
    }
};
