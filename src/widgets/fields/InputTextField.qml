import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A line of a form. Its owner's `value` replaces what was typed only when it changes.
LUMOTextField {
    id: field

    property string value
    property int fontSize: 14

    implicitWidth: 224
    textStyle: Theme.typography.bodySmall(fontSize)
    color: enabled ? Theme.colors.onSurface : Theme.colors.outline
    fillColor: Theme.colors.surfaceContainerLowest
    onValueChanged: if (text !== value) replaceText(value)
}
