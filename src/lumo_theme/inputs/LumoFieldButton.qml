import QtQuick
import Ostrane.LumoTheme

// A small icon at the end of a field that does something with its text. The field keeps the focus.
ButtonTemplate {
    id: control

    property real size: 24
    property color color: Theme.colors.onSurfaceVariant

    implicitWidth: size + leftPadding + rightPadding
    implicitHeight: size + topPadding + bottomPadding
    focusPolicy: Qt.NoFocus

    contentItem: LumoIcon {
        icon: control.icon.name
        size: control.size
        color: control.color
    }

    background: LumoButtonBackground { color: "transparent" }
    onHoveredChanged: LumoTooltips.toggle(control, text, hovered)
}
