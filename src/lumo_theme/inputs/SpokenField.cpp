#include "SpokenField.h"

// Whether screen readers hear of an item at all.
#include <private/qquickitem_p.h>
#include <private/qquicktextinput_p.h>

void SpokenField::install()
{
    QAccessible::installFactory([](const QString &, QObject *object) -> QAccessibleInterface * {
        auto *field = qobject_cast<QQuickTextInput *>(object);
        return field && QQuickItemPrivate::get(field)->isAccessible ? new SpokenField(field) : nullptr;
    });
}

bool SpokenField::isHidden() const
{
    return static_cast<QQuickTextInput *>(object())->echoMode() != QQuickTextInput::Normal;
}

QString SpokenField::bullets() const
{
    return QString(static_cast<QQuickTextInput *>(object())->length(), u'•');
}

QAccessible::State SpokenField::state() const
{
    QAccessible::State state = QAccessibleQuickItem::state();
    state.passwordEdit = isHidden();
    return state;
}

QString SpokenField::text(QAccessible::Text part) const
{
    if (part == QAccessible::Value && isHidden())
        return bullets();
    const QString told = QAccessibleQuickItem::text(part);
    // Qt keeps the names of hidden fields to itself.
    return part == QAccessible::Name && told.isEmpty() ? object()->property("spokenName").toString() : told;
}

QString SpokenField::text(int start, int end) const
{
    return isHidden() ? bullets().mid(start, end - start) : QAccessibleQuickItem::text(start, end);
}
