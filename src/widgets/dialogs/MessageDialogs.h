#pragma once

#include <QJSValue>
#include <QPointer>
#include <QQuickItem>
#include <QVariantMap>

#include <QtQml/qqmlregistration.h>

class QQmlComponent;
class QQmlEngine;
class QJSEngine;

// Opens message dialogs for a moment: each is made when it is wanted, and several may lie over each other.
class MessageDialogs : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit MessageDialogs(QQmlEngine *engine);
    static MessageDialogs *create(QQmlEngine *engine, QJSEngine *);

    // Over the window that shows `item`, with the properties of a MessageDialog. `answered` gets the MessageResult, unless
    // the item has gone by then: what it waits for closes with it. A notice that nobody waits for isn't shown again while it is
    // open.
    Q_INVOKABLE void show(QQuickItem *item, const QVariantMap &properties, const QJSValue &answered = {});

private:
    QQmlEngine *m_engine;
    QQmlComponent *m_component = nullptr;
    struct Notice
    {
        QPointer<QObject> dialog;
        QVariantMap properties;
    };
    QList<Notice> m_notices;
};
