import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The small field at the top of a filter's menu.
Item {
    id: root

    property string icon
    property alias hintText: field.hintText
    property alias text: field.text
    property alias typingArea: field.typingArea
    readonly property alias input: field.input

    signal submitted(string text)

    implicitWidth: 186
    implicitHeight: 38

    LUMOTextField {
        id: field
        objectName: root.objectName
        x: 8
        y: 8
        width: parent.width - 16
        boxHeight: 22
        textStyle: Theme.typography.headlineSmall(10)
        fillColor: Theme.colors.surfaceContainerLow
        outlineWidth: 0
        cursorColor: Theme.colors.primaryContainer
        onSubmitted: text => root.submitted(text)

        prefixIcon: Item {
            width: 22
            height: 22
            LumoIcon {
                anchors.centerIn: parent
                icon: root.icon
                size: 10
                color: Theme.colors.outline
            }
        }
        suffixIcon: LumoFieldButton {
            visible: field.text !== ""
            padding: 6
            size: 10
            icon.name: "backspace"
            color: Theme.colors.outline
            text: AppLocalizations.field_clear
            onClicked: field.input.clear()
        }
    }
}
