import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The one button of the session's toolbar: an icon, explained while the pointer is over it. It never takes the keyboard
// focus from the remote desktop.
Clickable {
    id: button

    required property SessionButton modelData
    // That of the bar.
    property int axis: Qt.Horizontal

    readonly property bool isHorizontal: axis === Qt.Horizontal

    objectName: modelData.key
    eventName: modelData.eventName
    visible: modelData.isThere
    focusPolicy: Qt.NoFocus
    Accessible.name: modelData.label
    Accessible.checkable: modelData.toggleable
    Accessible.checked: modelData.toggleable && modelData.selected
    onTapped: modelData.tapped()

    Item {
        anchors.fill: parent
        implicitWidth: row.width + (button.isHorizontal ? 16 : 0)
        implicitHeight: row.height + (button.isHorizontal ? 0 : 16)

        Rectangle {
            anchors.centerIn: parent
            width: row.width + 8
            height: row.height + 8
            visible: button.modelData.toggleable && (button.modelData.selected || button.hovered)
            color: Theme.alpha(Theme.colors.outlineVariant, 0x80)
        }

        Grid {
            id: row
            anchors.centerIn: parent
            rows: button.isHorizontal ? 1 : 2
            columns: button.isHorizontal ? 2 : 1

            LumoIcon {
                visible: button.modelData.glyph !== ""
                icon: button.modelData.glyph
                size: 18
                color: Theme.colors.outline
            }
            LumoPicture {
                visible: button.modelData.glyph === ""
                name: button.modelData.svg
                pictureWidth: 18
            }
            LumoIcon {
                visible: button.modelData.showArrow
                icon: "menuDown"
                size: 18
                color: Theme.colors.outline
            }
        }

        CustomHoverTooltip { message: button.modelData.label }
    }
}
