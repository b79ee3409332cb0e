#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

struct DazozevAppRoute;

// The pages that can lie over the main window's own. To add one: write its view in its feature's folder, name it here, give
// it a row in AppRoutes.cpp, and open it with DazozevAppNavigationService::navigateTo().
namespace AppRoutes {
Q_NAMESPACE
QML_ELEMENT

enum Route {
    DevicePassword,
    SignIn,
    ServerStatus,
    SetUpFlow,
    // The same page, only to change how people prove who they are to this computer.
    SetUpAuthentication,
    AddDevice,
};
Q_ENUM_NS(Route)

QList<DazozevAppRoute> pages();
} // namespace AppRoutes
