import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A line of a form. Its owner's `value` replaces what was typed only when it changes. A secret entry can be looked at.
LUMOTextField {
    id: field

    property string value
    property bool secret
    property int fontSize: 14
    property bool shown

    implicitWidth: 224
    obscureText: secret && !shown
    textStyle: Theme.typography.bodySmall(fontSize)
    color: enabled ? Theme.colors.onSurface : Theme.colors.outline
    fillColor: Theme.colors.surfaceContainerLowest
    outlineColor: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    focusedOutlineColor: Theme.alpha(Theme.colors.outline, 0x33)
    suffixIcon: secret ? eye : null
    onValueChanged: if (text !== value) replaceText(value)

    LumoFieldButton {
        id: eye
        objectName: "inputTextFieldShowTextButton"
        visible: field.suffixIcon === eye
        anchors.verticalCenter: parent.verticalCenter
        padding: 8
        size: 20
        icon.name: field.shown ? "eyeOff" : "eye"
        color: Theme.colors.outline
        text: field.shown ? AppLocalizations.btn_hide : AppLocalizations.btn_show
        onClicked: field.shown = !field.shown
    }
}
