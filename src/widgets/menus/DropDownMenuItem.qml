import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The usual entry of a menu, with a check mark at its end while it is selected.
CustomMenuItemButton {
    id: entry

    property bool isSelected
    property Item leading

    minimumWidth: 50
    minimumHeight: 35
    textStyle: Theme.typography.headlineSmall(10)
    leftPadding: leading ? leading.width + 20 : 12
    rightPadding: isSelected ? 32 : 12
    Accessible.checkable: isSelected
    Accessible.checked: isSelected
    onLeadingChanged: {
        if (leading) {
            leading.parent = entry
            leading.x = 12
            leading.anchors.verticalCenter = entry.verticalCenter
        }
    }

    background: LumoButtonBackground {
        color: Theme.alpha(Theme.colors.onSurface, entry.down ? 0x1A : entry.hovered || entry.activeFocus ? 0x14 : 0)

        Rectangle {
            anchors.bottom: parent.bottom
            width: parent.width
            height: 1
            color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
        }
        LumoIcon {
            x: parent.width - 24
            anchors.verticalCenter: parent.verticalCenter
            visible: entry.isSelected
            icon: "check"
            size: 12
            color: Theme.colors.primaryContainer
        }
    }
}
