#pragma once

#include "devices/list/PresenceState.h"

#include <QColor>
#include <QObject>

// How a device's presence looks.
class Presence : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // In the order of the states.
    Q_PROPERTY(QStringList texts READ texts NOTIFY textsChanged)
public:
    explicit Presence(QObject *parent = nullptr);

    static QColor color(PresenceState::Value presence);
    static QString icon(PresenceState::Value presence);
    static QString text(PresenceState::Value presence) { return texts().at(presence); }
    static QStringList texts();

signals:
    void textsChanged();
};
