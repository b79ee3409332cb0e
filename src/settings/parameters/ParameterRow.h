#pragma once

#include "ParameterSections.h"
#include "SettingsCategories.h"

class AppLocalizations;

// What edits a parameter on its page.
namespace ParameterControls {
Q_NAMESPACE
QML_ELEMENT

enum Control {
    // Nothing of its own: the page needs the value, or a larger control holds it.
    None,
    CheckBox,
    DropDown,
    Input,
    // One that only this parameter has.
    Own,
};
Q_ENUM_NS(Control)
} // namespace ParameterControls

// A parameter as the table in ParameterList.cpp declares it.
struct ParameterRow
{
    // Its page, and where it stands there. The dialog of a saved computer has no category.
    SettingsCategories::Category page = SettingsCategories::None;
    // As the host calls it.
    const char *name;
    ParameterSections::Section section = ParameterSections::None;
    ParameterControls::Control control = ParameterControls::None;
    QString (AppLocalizations::*text)() const = nullptr;
    // The file in this module of a control of its own.
    const char *view = "";
    // What its presses are recorded as.
    const char *event = "";
    // What a check box writes; "1" and "0" unless it is said.
    const char *checked = nullptr;
    const char *unchecked = nullptr;
    // Can be changed only while this one is on.
    const char *needs = "";
    int indent = 0;
    // Never shown, and written obfuscated.
    bool isSecret = false;
};
