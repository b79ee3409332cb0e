#pragma once

#include <QObject>

#include <QtQml/qqmlregistration.h>

class QQmlEngine;
class QJSEngine;
class QQuickItem;

// The menu of the design system's text fields, made when somebody asks for it and gone when it closes.
class LumoFieldMenus : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit LumoFieldMenus(QQmlEngine *engine);
    static LumoFieldMenus *create(QQmlEngine *engine, QJSEngine *);

    // At a point of the field.
    Q_INVOKABLE void open(QQuickItem *field, qreal x, qreal y);

private:
    QQmlEngine *m_engine;
};
