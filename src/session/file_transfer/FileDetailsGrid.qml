import QtQuick
import Ostrane.LumoTheme

// A file as a tile.
LumoRectangle {
    id: tile

    required property string name
    required property bool isDirectory
    required property bool isSelected

    radius: 4
    color: isSelected ? Theme.alpha(Theme.colors.primaryContainer, 0x1A) : "transparent"
    Accessible.role: Accessible.ListItem
    Accessible.name: name
    Accessible.selectable: true
    Accessible.selected: isSelected

    LumoIcon {
        id: icon
        anchors.horizontalCenter: parent.horizontalCenter
        y: 2
        icon: tile.isDirectory ? "folder" : "file"
        size: 40
        color: tile.isSelected ? Theme.colors.primaryContainer : Theme.colors.outlineVariant
    }
    LumoText {
        y: icon.y + icon.height
        x: 2
        width: parent.width - 4
        height: parent.height - y
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        elide: Text.ElideRight
        text: tile.name
        textStyle: Theme.typography.headlineSmall(10)
    }
}
