import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The usual entry of a menu, with a check mark at its end while it is selected.
CustomMenuItemButton {
    property bool selected

    minimumWidth: 50
    minimumHeight: 35
    hasDivider: true
    textStyle: Theme.typography.headlineSmall(10)
    trailingIcon: selected ? "check" : ""
    trailingIconColor: Theme.colors.primaryContainer
    Accessible.checkable: selected
    Accessible.checked: selected
}
