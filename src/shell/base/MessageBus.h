#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

// Lets one part of a session's window ask another to act when neither knows the other: one emits the signal, the other
// is connected to it.
class MessageBus : public QObject, public Shared<MessageBus>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // Without a default constructor, or QML would make an instance of its own.
    explicit MessageBus(QObject *parent) : QObject(parent) {}

signals:
    void showInteractiveTextWindow();
};
