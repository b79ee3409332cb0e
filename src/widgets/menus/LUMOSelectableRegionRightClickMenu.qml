import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The small menu of a text. Each entry has a `text` and an `action` to carry out.
CustomMenu {
    id: menu

    property var items: []

    radius: 4
    background: LumoRectangle {
        radius: menu.radius
        color: Theme.colors.surface
        border.width: 1
        border.color: Theme.blend(Theme.alpha(Theme.colors.outlineVariant, 0x3D), color)
    }

    Repeater {
        model: menu.items
        CustomMenuItemButton {
            required property var modelData
            minimumHeight: 0
            horizontalPadding: 32
            verticalPadding: 4
            text: modelData.text
            textStyle: Theme.typography.bodySmall(10)
            onTapped: modelData.action()
        }
    }
}
