import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoSquareNavButton {
    required property SideBarTab tab

    objectName: tab.entry.key
    text: tab.entry.title
    icon.name: tab.entry.icon
    svgAsset: tab.entry.svgIcon
    selected: tab.entry.isSelected
    onClicked: tab.entry.open()

    Loader {
        anchors.right: parent.right
        source: ViewerScreenState.hasDrawn ? tab.entry.badge : ""
        onLoaded: item.collapsed = true
    }
}
