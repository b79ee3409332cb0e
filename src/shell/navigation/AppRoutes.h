#pragma once

#include "DazozevAppRoute.h"

#include <QList>

// The pages that can lie over the main window's own. To add one: write its view in its feature's folder, name it here,
// and open it with DazozevAppNavigationService::navigateTo().
inline QList<DazozevAppRoute> appRoutes()
{
    return {
        {QStringLiteral("/device-password"), QUrl(QStringLiteral("qrc:/Ostrane/Settings/DevicePasswordPage.qml")),
         false},
        {QStringLiteral("/sign-in"), QUrl(QStringLiteral("qrc:/Ostrane/SignIn/SignInPageWidget.qml")), false},
        {QStringLiteral("/server-status"), QUrl(QStringLiteral("qrc:/Ostrane/Notifications/ServerStatusPage.qml"))},
        {QStringLiteral("/setup-flow"), QUrl(QStringLiteral("qrc:/Ostrane/SignIn/SetupFlowDialog.qml")), false},
        // The same page, only to change how people prove who they are to this computer.
        {QStringLiteral("/setup-flow/authentication"), QUrl(QStringLiteral("qrc:/Ostrane/SignIn/ChangeAuthMethod.qml")),
         false},
        {QStringLiteral("/add-device"), QUrl(QStringLiteral("qrc:/Ostrane/Home/AddDevice.qml"))},
    };
}
