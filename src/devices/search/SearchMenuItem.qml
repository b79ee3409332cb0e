import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// An entry of what the quick search offers. The keyboard stays in the search field, which moves the selection.
Clickable {
    id: entry

    property bool isSelected
    default property alias entryContent: frame.data

    implicitHeight: 36
    focusPolicy: Qt.NoFocus
    Accessible.name: text
    Accessible.selected: isSelected

    LumoRectangle {
        id: frame
        x: 8
        y: 5
        width: entry.width - 16
        height: 26
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, entry.isSelected ? 0x1A : entry.hovered ? 0x0F : 0)
        border.color: entry.isSelected ? Theme.colors.primaryContainer : Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    }
}
