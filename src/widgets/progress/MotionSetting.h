#pragma once

#include <QDBusVariant>
#include <QObject>

class QDBusConnection;

// Whether the desktop wants things to move. Motion makes some people ill, and they turn it off.
class MotionSetting : public QObject
{
    Q_OBJECT
public:
    explicit MotionSetting(QDBusConnection bus, QObject *parent = nullptr);
    // The session's. It is asked the first time.
    static MotionSetting &instance();

    bool isAllowed() const { return m_allowed; }

signals:
    void changed();

private slots:
    void take(const QString &group, const QString &name, const QDBusVariant &value);

private:
    bool m_allowed = true;
};
