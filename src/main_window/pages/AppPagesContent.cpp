#include "AppPagesContent.h"

#include "shell/FeatureFlags.h"

QUrl AppPagesContent::content(AppPages::Page page)
{
    const auto view = [](const char *name) {
        return QUrl(QStringLiteral("qrc:/Ostrane/MainWindow/%1.qml").arg(QLatin1StringView(name)));
    };
    const auto inboundView = [&](const char *name) { return FeatureFlags::hasInbound() ? view(name) : QUrl(); };
    switch (page) {
    case AppPages::Home:
        return view("Home");
    case AppPages::DeviceAccess:
        return view("DeviceAccess");
    case AppPages::CodeDazozev:
        return view("CodeDazozev");
    case AppPages::Fern:
        return view("Fernly");
    case AppPages::MyDevice:
        return inboundView("MyDevice");
    case AppPages::AppSettings:
        return view("ApplicationSettings");
    case AppPages::OutboundSettings:
        return view("OutboundSettings");
    case AppPages::InboundSettings:
        return inboundView("InboundSettings");
    case AppPages::TestFeatures:
        return view("TestFeatures");
    }
    return {};
}
