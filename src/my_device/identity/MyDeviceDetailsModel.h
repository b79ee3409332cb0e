#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class ServerUiChannel;

// What others see of this computer, and what they have to enter before they may use it.
class MyDeviceDetailsModel : public QObject, public Shared<MyDeviceDetailsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString deviceName READ deviceName NOTIFY changed)
    Q_PROPERTY(QString detailsHtml READ detailsHtml NOTIFY changed)
    Q_PROPERTY(QString catchphrase READ catchphrase NOTIFY changed)
    Q_PROPERTY(QString signature READ signature NOTIFY changed)
    Q_PROPERTY(QString authType READ authType NOTIFY changed)
    Q_PROPERTY(bool usesDevicePassword READ usesDevicePassword NOTIFY changed)
    Q_PROPERTY(bool hasValidAuthType READ hasValidAuthType NOTIFY changed)
public:
    explicit MyDeviceDetailsModel(ServerUiChannel &serverUi);

    const QString &deviceName() const { return m_deviceName; }
    // With the host's markup.
    const QString &detailsHtml() const { return m_detailsHtml; }
    const QString &catchphrase() const { return m_catchphrase; }
    const QString &signature() const { return m_signature; }
    const QString &authType() const { return m_authType; }
    // Rather than that of their account on this computer.
    bool usesDevicePassword() const { return m_usesDevicePassword; }
    // Others can come in while nobody is here.
    bool hasValidAuthType() const { return !m_authType.isEmpty() && !m_authSetupNeeded; }

signals:
    void changed();

private:
    QString m_deviceName;
    QString m_detailsHtml;
    QString m_catchphrase;
    QString m_signature;
    QString m_authType;
    bool m_usesDevicePassword = false;
    bool m_authSetupNeeded = false;
};
