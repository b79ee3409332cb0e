import QtQuick
import Ostrane.Widgets

// A small switch that shows its owner's value. A press asks the owner for the other one.
Clickable {
    id: control

    property bool value
    readonly property real focusRadius: 8

    signal toggled()

    onTapped: toggled()
    accessibleRole: Accessible.CheckBox
    Accessible.checkable: true
    Accessible.checked: value

    CustomSwitchLayout { value: control.value }
}
