#pragma once

#include <QDBusVariant>
#include <QObject>

// One of the settings that a desktop tells to its programs. It is told once the desktop has answered, and after each
// change. A desktop without the setting says nothing.
class DesktopSetting : public QObject
{
    Q_OBJECT
public:
    DesktopSetting(const QString &group, const QString &name, QObject *parent);

signals:
    void told(const QVariant &value);

private slots:
    void take(const QString &group, const QString &name, const QDBusVariant &value);

private:
    QString m_group;
    QString m_name;
};
