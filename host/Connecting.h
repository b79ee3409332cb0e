#pragma once

#include "platform/link/MethodChannel.h"

#include <QObject>

// What the main window asks when a person wants to reach another computer.
class Connecting : public QObject
{
    Q_OBJECT

public:
    explicit Connecting(BinaryMessenger &window);

    void refuseOwnComputer() { m_notices.call(QLatin1StringView("showSelfDazozevionError")); }

signals:
    void deviceWanted(const QString &uuid);
    void addressWanted(const QString &address, const QString &name);

private:
    MethodChannel m_requests;
    MethodChannel m_notices;
};
