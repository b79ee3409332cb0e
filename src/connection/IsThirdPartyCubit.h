#pragma once

#include <QQmlEngine>

class AllowDazozevionService;

// Whether the other computer runs another maker's server.
class IsThirdPartyCubit : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool state READ state NOTIFY stateChanged)
public:
    explicit IsThirdPartyCubit(const AllowDazozevionService &service);
    static IsThirdPartyCubit *create(QQmlEngine *, QJSEngine *);

    bool state() const { return m_state; }

signals:
    void stateChanged();

private:
    bool m_state = false;
};
