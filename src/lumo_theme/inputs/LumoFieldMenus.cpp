/*
 * Creates a text field's menu from its QML file on each call of open(), with the field as its
 * subject and visual parent.
 */
#include "LumoFieldMenus.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>

LumoFieldMenus::LumoFieldMenus(QQmlEngine *engine) : QObject(engine), m_engine(engine)
{
}

LumoFieldMenus *LumoFieldMenus::create(QQmlEngine *engine, QJSEngine *)
{
    return new LumoFieldMenus(engine);
}

void LumoFieldMenus::open(QQuickItem *field, qreal x, qreal y)
{
    QQmlComponent component(m_engine, QUrl(QStringLiteral("qrc:/Ostrane/LumoTheme/LumoFieldMenu.qml")));
    const QVariant subject = QVariant::fromValue(field);
    QObject *menu =
        component.createWithInitialProperties({{"field", subject}, {"parent", subject}, {"x", x}, {"y", y}});
    if (!menu) {
        qWarning("%s", qPrintable(component.errorString()));
        return;
    }
    // The field owns the menu, so it can't outlive it. String-based connect is used because
    // closed() belongs to a type known here only as a QObject.
    menu->setParent(field);
    connect(menu, SIGNAL(closed()), menu, SLOT(deleteLater()));
    menu->setProperty("visible", true);
}
