#pragma once

#include <QQuickItem>

#include <QtQml/qqmlregistration.h>

// Gives the keyboard to something that wants it by itself, a dialog that has just appeared for example. What lies over it
// keeps the keyboard until it closes, or people would answer what they don't look at.
class LayerFocus : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    Q_INVOKABLE static void take(QQuickItem *item, Qt::FocusReason reason = Qt::OtherFocusReason);
};
