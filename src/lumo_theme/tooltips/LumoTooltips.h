#pragma once

#include <QObject>
#include <QPointer>

#include <QtQml/qqmlregistration.h>

class QQmlEngine;
class QJSEngine;
class QQuickItem;

// The plain tooltips of the program. There is one, made when the first is shown, and it moves to where it is wanted.
class LumoTooltips : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit LumoTooltips(QQmlEngine *engine);
    static LumoTooltips *create(QQmlEngine *engine, QJSEngine *);

    // Shows the message below the item, or above it, as far from its middle as `verticalOffset` says, or hides that item's
    // again. Without a message nothing is shown. The text wraps where it would get wider than `maximumWidth`.
    Q_INVOKABLE void toggle(QQuickItem *item, const QString &message, bool shown, bool preferBelow = true,
                            qreal maximumWidth = 400, qreal verticalOffset = 24);

protected:
    // Whoever types wants to see what lies beneath.
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    QQmlEngine *m_engine;
    QPointer<QObject> m_popup;
    QMetaObject::Connection m_gone; // of the item that it explains
};
