#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QTimer>

// The question that comes before administrative operations: who gives the administrator's name and password, the person at
// the remote computer or this one. What was entered here is offered again the next time, as long as the window lives.
class ElevationModel : public QObject, public Shared<ElevationModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isShown READ isShown NOTIFY changed)
    // The remote computer restarts afterwards.
    Q_PROPERTY(bool reboots READ reboots NOTIFY changed)
    Q_PROPERTY(bool useCredentials READ useCredentials WRITE setUseCredentials NOTIFY changed)
    Q_PROPERTY(QString userName READ userName WRITE setUserName NOTIFY changed)
    Q_PROPERTY(QString password READ password WRITE setPassword NOTIFY changed)
    Q_PROPERTY(bool canElevate READ canElevate NOTIFY changed)
public:
    explicit ElevationModel(BinaryMessenger &host);

    bool isShown() const { return !m_asked.isEmpty() && !m_pause.isActive(); }
    bool reboots() const { return isShown() && m_asked.first().reboots; }
    bool useCredentials() const { return m_useCredentials; }
    void setUseCredentials(bool use);
    QString userName() const { return m_userName; }
    void setUserName(const QString &name);
    QString password() const { return m_password; }
    void setPassword(const QString &password);
    bool canElevate() const { return !m_useCredentials || !m_userName.isEmpty(); }

    Q_INVOKABLE void elevate();
    Q_INVOKABLE void cancel() { answer(false); }

signals:
    void changed();

private:
    struct Question
    {
        bool reboots;
        MethodChannel::Respond respond;
    };

    void answer(bool accepted);

    MethodChannel m_channel;
    // One after the other.
    QList<Question> m_asked;
    QTimer m_pause;
    bool m_useCredentials = false;
    QString m_userName;
    QString m_password;
};
