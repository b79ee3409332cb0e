import QtQuick
import QtQuick.Templates as T
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.MainWindow
import Ostrane.Widgets

// The way to every page that the account, the host and the installation allow. On its edge is the button that collapses
// it.
Rectangle {
    id: sideBar

    readonly property bool isCollapsed: SideBarViewModel.collapsed

    width: SideBarViewModel.width
    color: Theme.colors.surfaceContainerLowest

    ScrollArea {
        anchors.fill: parent
        contentHeight: tabs.height
        // Below the button on the edge.
        T.ScrollBar.vertical: LUMOScrollbar { topPadding: 84 }

        // The name of the product, or its sign where there is no room for a name.
        LumoIcon {
            objectName: "sideBarLogo"
            x: sideBar.isCollapsed ? 24 : 20
            height: 64
            svgAsset: sideBar.isCollapsed ? "loom_logo_no_bg" : "ostrane_logo"
            size: sideBar.isCollapsed ? 24 : 76
            color: Theme.colors.primary
        }

        Column {
            id: tabs

            x: 16
            spacing: 4
            topPadding: 72
            bottomPadding: 16

            Repeater {
                model: SideBarEntries.entries
                delegate: SideBarSection {}
            }
        }
    }

    LumoRectangle {
        x: parent.width
        width: 1
        height: parent.height
        color: Theme.dividerColor
    }

    LumoIconButton {
        objectName: "sideBarCollapseButton"
        x: parent.width - 16
        y: 48
        // Half of it would look out from behind what a search has found.
        visible: !SearchMenuModel.isMenuShown
        radius: 12
        iconColor: Theme.colors.onSurfaceVariant
        outlineColor: Theme.colors.outlineVariant
        backgroundColor: Theme.colors.surfaceContainerLowest
        icon.name: sideBar.isCollapsed ? "chevronRight" : "chevronLeft"
        text: SideBarViewModel.toggleTitle
        onClicked: SideBarViewModel.toggleCollapsed()
    }
}
