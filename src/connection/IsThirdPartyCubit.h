/*
 * Holds one flag for QML, which a service's signal keeps up to date.
 */
#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class AllowDazozevionService;

// Whether the other computer runs another maker's server.
class IsThirdPartyCubit : public QObject, public Shared<IsThirdPartyCubit>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool state READ state NOTIFY stateChanged)
public:
    explicit IsThirdPartyCubit(const AllowDazozevionService &service);

    bool state() const { return m_state; }

signals:
    void stateChanged();

private:
    // False until the service reports otherwise, so a first report of false emits nothing.
    bool m_state = false;
};
