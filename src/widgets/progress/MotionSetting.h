#pragma once

#include <QObject>

// Whether the desktop wants things to move. Motion makes some people ill, and they turn it off.
class MotionSetting : public QObject
{
    Q_OBJECT
public:
    // The desktop is asked the first time.
    static MotionSetting &instance();

    bool isAllowed() const { return m_allowed; }

signals:
    void changed();

private:
    explicit MotionSetting(QObject *parent);

    bool m_allowed = true;
};
