import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoSquareNavButton {
    required property SideBarTab tab

    objectName: tab.entry.key
    text: tab.entry.title
    // A menu opens there otherwise.
    tooltip: tab.entry.opens !== ExpandableSidebarPage.None && tab.entry.hasPages ? "" : text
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
