#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The groups of controls that stand together on a page.
namespace ParameterSections {
Q_NAMESPACE
QML_ELEMENT

enum Section {
    None,
    Sound,
    RemotePasswords,
    DesktopPreviews,
    SharedPrinter,
    RecordedSessions,
    Theme,
    CloudConnections,
    ConnectingUsers,
    ServersPrinter,
    BlankScreen,
    CustomBlankScreen,
    LocalInputs,
    ThisComputer,
    DeviceKeys,
};
Q_ENUM_NS(Section)
} // namespace ParameterSections
