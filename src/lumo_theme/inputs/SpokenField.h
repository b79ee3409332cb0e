#pragma once

// Only a type derived from Qt's own can keep a hidden text to itself.
#include <private/qaccessiblequickitem_p.h>

// What screen readers and other programs get of a field. Qt tells them hidden texts in clear; here they are as many bullets
// as they have letters.
class SpokenField : public QAccessibleQuickItem
{
public:
    using QAccessibleQuickItem::QAccessibleQuickItem;

    // Call it before the first window is shown.
    static void install();

    QAccessible::State state() const override;
    QString text(QAccessible::Text part) const override;
    QString text(int start, int end) const override;

private:
    bool isHidden() const;
    QString bullets() const;
};
