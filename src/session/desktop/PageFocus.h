#pragma once

#include <QQuickItem>

#include <QtQml/qqmlregistration.h>

// Gives the keyboard to what appears over the remote desktop.
class PageFocus : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // A menu or a question that lies over the page keeps it until it closes, and the item gets it then.
    Q_INVOKABLE static void take(QQuickItem *item, Qt::FocusReason reason);
};
