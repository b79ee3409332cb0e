#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The subjects that settings are sorted by. Their names are part of automation keys and of what is recorded.
namespace SettingsCategories {
Q_NAMESPACE
QML_ELEMENT

enum Category {
    OutPrivacy,
    OutPrinting,
    Recording,
    OutTroubleshooting,
    OutProxy,
    OutAdvanced,
    Security,
    Connections,
    InPrinting,
    InTroubleshooting,
    InPrivacy,
    InProxy,
    UsersAndPerms,
    InAdvanced,
    Account,
    Appearance,
    About,
    Help,
    None,
};
Q_ENUM_NS(Category)
} // namespace SettingsCategories

// Which settings a page of the main window holds: for letting others in, for connecting outwards, or for the program.
namespace SettingsType {
Q_NAMESPACE
QML_ELEMENT

enum Type { Inbound, Outbound, Application };
Q_ENUM_NS(Type)
} // namespace SettingsType
