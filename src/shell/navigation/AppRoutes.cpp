/*
 * Ties each named route to the QML page that shows it and says whether that page hides what lies
 * below. A row without a third value is opaque, the default of DazozevAppRoute.
 */
#include "AppRoutes.h"

#include "DazozevAppRoute.h"

QList<DazozevAppRoute> AppRoutes::pages()
{
    return {
        {DevicePassword, QUrl(QStringLiteral("qrc:/Ostrane/Settings/DevicePasswordPage.qml")), false},
        {SignIn, QUrl(QStringLiteral("qrc:/Ostrane/SignIn/SignInPageWidget.qml")), false},
        {ServerStatus, QUrl(QStringLiteral("qrc:/Ostrane/Notifications/ServerStatusPage.qml"))},
        {SetUpFlow, QUrl(QStringLiteral("qrc:/Ostrane/SignIn/SetupFlowDialog.qml")), false},
        {SetUpAuthentication, QUrl(QStringLiteral("qrc:/Ostrane/SignIn/ChangeAuthMethod.qml")), false},
        {AddDevice, QUrl(QStringLiteral("qrc:/Ostrane/Home/AddDevice.qml"))},
    };
}
