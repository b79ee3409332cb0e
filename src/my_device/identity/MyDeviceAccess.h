#pragma once

#include "platform/window/Shared.h"
#include "shell/host_services/InboundSettingsReset.h"
#include "shell/navigation/AppRoutes.h"

#include <QQmlEngine>

class DazozevAppNavigationService;

// Changes what others have to enter before they may use this computer. Pages of later modules do it, and whatever they
// leave unsaved is dropped when they close.
class MyDeviceAccess : public QObject, public Shared<MyDeviceAccess>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString platform READ platform CONSTANT)
    // The host is asked for what the page with the password shows.
    Q_PROPERTY(bool isOpeningPassword READ isOpeningPassword NOTIFY isOpeningPasswordChanged)
public:
    MyDeviceAccess(BinaryMessenger &host, DazozevAppNavigationService &routes) : m_settings(host), m_routes(routes) {}

    // As the catalogue calls the system whose accounts count.
    QString platform() const;

    bool isOpeningPassword() const { return m_isOpeningPassword; }
    Q_INVOKABLE void changePassword();
    // The settings have made ready what there is to show, or couldn't.
    void showPassword(bool isReady);
    // While nobody can come in yet without somebody here.
    Q_INVOKABLE void setUp() { open(AppRoutes::SetUpAuthentication); }

signals:
    void passwordAsked();
    void isOpeningPasswordChanged();

private:
    void open(AppRoutes::Route page);

    InboundSettingsReset m_settings;
    DazozevAppNavigationService &m_routes;
    bool m_isOpeningPassword = false;
};
