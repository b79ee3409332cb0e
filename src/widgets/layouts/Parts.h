#pragma once

#include <QQmlEngine>
#include <QQuickItem>

#include <private/qquickitem_p.h>

// For views that are made without QML, since lists show dozens of them at once.
namespace Parts {

// Where something stands in the middle of something longer: in whole pixels, as where QML's anchors put it.
inline qreal centred(qreal length, qreal around)
{
    const auto middle = [](qreal length) { return int(length) % 2 ? (length + 1) / 2 : length / 2; };
    return middle(around) - middle(length);
}

inline QPointF centred(const QQuickItem &item, const QSizeF &around)
{
    return {centred(item.width(), around.width()), centred(item.height(), around.height())};
}

// A part of an item, which may load QML of its own when it needs some. As in QML it waits for complete() with showing
// anything, so that it needn't do so again for each property.
template <typename Part> Part *make(QQuickItem &owner)
{
    auto *part = new Part(&owner);
    QQmlEngine::setContextForObject(part, qmlContext(&owner));
    static_cast<QQmlParserStatus *>(part)->classBegin();
    return part;
}
inline void complete(QQmlParserStatus &part)
{
    part.componentComplete();
}

template <typename Handler> Handler *addHandler(QQuickItem &item)
{
    auto *handler = new Handler(&item);
    QQuickItemPrivate::get(&item)->addPointerHandler(handler);
    complete(*handler);
    return handler;
}

// What is rarely there: a QML file, loaded when its owner needs it, and as large as that from the start. Without a file of
// that name the program is broken.
inline QQuickItem *load(QQuickItem &owner, const char *file, QVariantMap properties = {})
{
    QQmlComponent component(qmlEngine(&owner), QUrl(QStringLiteral("qrc:/Ostrane/") + QLatin1StringView(file)));
    properties.insert({{"parent", QVariant::fromValue(&owner)}, {"width", owner.width()}, {"height", owner.height()}});
    auto *item = qobject_cast<QQuickItem *>(component.createWithInitialProperties(properties));
    if (!item)
        qFatal("%s", qPrintable(component.errorString()));
    item->setParent(&owner);
    return item;
}

// It may still be at work.
template <typename Item> void unload(Item &item)
{
    if (!item)
        return;
    item->setParentItem(nullptr);
    item->deleteLater();
    item = nullptr;
}

} // namespace Parts
