import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The one button of the session's toolbar: an icon, explained while the pointer is over it. It never takes the keyboard
// focus from the remote desktop.
Clickable {
    id: button

    // That of the bar.
    property int axis: Qt.Horizontal
    // The name of a glyph or, without one, of a picture.
    property string glyph
    property string svg
    property string label
    property bool showArrow
    // One that is on or off, and shows it.
    property bool toggleable
    property bool selected

    readonly property bool isHorizontal: axis === Qt.Horizontal

    focusPolicy: Qt.NoFocus
    Accessible.name: label
    Accessible.checkable: toggleable
    Accessible.checked: toggleable && selected

    Item {
        anchors.fill: parent
        implicitWidth: row.width + (button.isHorizontal ? 16 : 0)
        implicitHeight: row.height + (button.isHorizontal ? 0 : 16)

        Rectangle {
            anchors.centerIn: parent
            width: row.width + 8
            height: row.height + 8
            visible: button.toggleable && (button.selected || button.hovered)
            color: Theme.alpha(Theme.colors.outlineVariant, 0x80)
        }

        Grid {
            id: row
            anchors.centerIn: parent
            rows: button.isHorizontal ? 1 : 2
            columns: button.isHorizontal ? 2 : 1

            LumoIcon {
                visible: button.glyph !== ""
                icon: button.glyph
                size: 18
                color: Theme.colors.outline
            }
            LumoPicture {
                visible: button.glyph === ""
                name: button.svg
                pictureWidth: 18
            }
            LumoIcon {
                visible: button.showArrow
                icon: "menuDown"
                size: 18
                color: Theme.colors.outline
            }
        }

        CustomHoverTooltip { message: button.label }
    }
}
