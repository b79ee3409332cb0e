import QtQuick
import Ostrane.LumoTheme

// An action beside the main one.
LumoLabelButton {
    property color borderColor: foregroundIsOwn ? foregroundColor : look.outline
    // A colour of its own for the label is the outline's too.
    readonly property bool foregroundIsOwn: !Qt.colorEqual(foregroundColor, look.foreground)

    look: Theme.outlinedButton
    outlineColor: borderColor
}
