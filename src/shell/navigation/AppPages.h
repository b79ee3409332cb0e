#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The pages of the main window. The host keeps the current one by its name.
namespace AppPages {
Q_NAMESPACE
QML_ELEMENT

enum Page {
    Home,
    DeviceAccess,
    CodeDazozev,
    Fern,
    MyDevice,
    AppSettings,
    OutboundSettings,
    InboundSettings,
    TestFeatures,
};
Q_ENUM_NS(Page)
} // namespace AppPages
