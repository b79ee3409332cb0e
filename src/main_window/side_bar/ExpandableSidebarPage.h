#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The sections of the side bar that open to show their pages.
namespace ExpandableSidebarPage {
Q_NAMESPACE
QML_ELEMENT

enum Page { None, Devices, Settings };
Q_ENUM_NS(Page)
} // namespace ExpandableSidebarPage
