#include "SpokenField.h"

// Whether screen readers hear of an item at all.
#include <private/qquickitem_p.h>
#include <private/qquicktextinput_p.h>

// Where Qt's events go when nobody steps in.
#include <private/qguiapplication_p.h>
#include <qpa/qplatformaccessibility.h>
#include <qpa/qplatformintegration.h>

namespace {

QAccessible::UpdateHandler nextHandler = nullptr;

// Whenever a field's text is set, Qt sends out the old and the new one without asking the field.
void tellUnlessHidden(QAccessibleEvent *event)
{
    const QAccessible::Event type = event->type();
    const bool carriesText =
        type == QAccessible::TextUpdated || type == QAccessible::TextInserted || type == QAccessible::TextRemoved;
    if (carriesText && event->accessibleInterface()->state().passwordEdit)
        return;
    if (nextHandler)
        nextHandler(event);
    else if (QPlatformAccessibility *platform = QGuiApplicationPrivate::platformIntegration()->accessibility())
        platform->notifyAccessibilityUpdate(event);
}

} // namespace

void SpokenField::install()
{
    QAccessible::installFactory([](const QString &, QObject *object) -> QAccessibleInterface * {
        auto *field = qobject_cast<QQuickTextInput *>(object);
        return field && QQuickItemPrivate::get(field)->isAccessible ? new SpokenField(field) : nullptr;
    });
    nextHandler = QAccessible::installUpdateHandler(&tellUnlessHidden);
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
