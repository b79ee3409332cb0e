#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The pages within the devices page.
namespace DAExtraPages {
Q_NAMESPACE
QML_ELEMENT

enum Page { AllDevices, Org, Groups, Favorites };
Q_ENUM_NS(Page)
} // namespace DAExtraPages
