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
    };
}
