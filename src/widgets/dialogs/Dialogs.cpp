#include "Dialogs.h"

#include <QGuiApplication>
#include <QJSValueIterator>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

// The one that people look at.
QQuickWindow *currentWindow()
{
    if (auto *focused = qobject_cast<QQuickWindow *>(QGuiApplication::focusWindow()))
        return focused;
    for (QWindow *window : QGuiApplication::topLevelWindows()) {
        auto *shown = qobject_cast<QQuickWindow *>(window);
        if (shown && shown->isVisible())
            return shown;
    }
    return nullptr;
}

// "onAccepted" is the handler of "accepted".
QString signalOf(const QString &property)
{
    const bool isHandler =
        property.size() > 2 && property.startsWith(QLatin1StringView("on")) && property.at(2).isUpper();
    return isHandler ? property.at(2).toLower() + property.sliced(3) : QString();
}

} // namespace

QObject *Dialogs::open(const QJSValue &dialog, const QJSValue &properties)
{
    if (auto *component = qobject_cast<QQmlComponent *>(dialog.toQObject()))
        return make(*component, properties);
    // The engine keeps what it has loaded.
    QQmlComponent file(m_engine, dialog.toVariant().toUrl());
    return make(file, properties);
}

QObject *Dialogs::make(QQmlComponent &component, const QJSValue &properties)
{
    QQuickWindow *window = currentWindow();
    if (!window)
        return nullptr;
    QVariantMap values;
    QList<std::pair<QString, QJSValue>> handlers;
    for (QJSValueIterator property(properties); property.next();) {
        const QString signal = property.value().isCallable() ? signalOf(property.name()) : QString();
        if (signal.isEmpty())
            values.insert(property.name(), property.value().toVariant());
        else
            handlers += {signal, property.value()};
    }

    QObject *dialog = open(component, *window->contentItem(), values);
    if (!dialog)
        return nullptr;
    const QJSValue self = m_engine->newQObject(dialog);
    for (const auto &[name, handler] : handlers) {
        const QJSValue signal = self.property(name);
        const QJSValue outcome = signal.property(QStringLiteral("connect")).callWithInstance(signal, {handler});
        if (outcome.isError() || !signal.isCallable())
            qWarning("%s has no signal %s", dialog->metaObject()->className(), qPrintable(name));
    }
    return dialog;
}

QObject *Dialogs::open(QQmlComponent &component, QQuickItem &over, const QVariantMap &properties)
{
    QQmlContext *creator = component.creationContext();
    QObject *dialog = component.beginCreate(creator ? creator : component.engine()->rootContext());
    if (!dialog) {
        qWarning("%s", qPrintable(component.errorString()));
        return nullptr;
    }
    dialog->setParent(&over);
    QQmlEngine::setObjectOwnership(dialog, QQmlEngine::CppOwnership);
    component.setInitialProperties(dialog, properties);
    dialog->setProperty("parent", QVariant::fromValue(&over));
    component.completeCreate();
    connect(dialog, SIGNAL(closed()), dialog, SLOT(deleteLater()));
    QMetaObject::invokeMethod(dialog, "open");
    return dialog;
}
