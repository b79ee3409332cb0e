import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow
import Ostrane.Widgets

// The way to every page that the account, the host and the installation allow.
Rectangle {
    width: SideBarViewModel.width
    color: Theme.colors.surfaceContainerLowest

    ScrollArea {
        anchors.fill: parent
        contentHeight: tabs.height

        Column {
            id: tabs

            x: 16
            spacing: 4
            bottomPadding: 16

            CustomSideBarLogo {}

            Repeater {
                model: SideBarEntries.entries
                delegate: SideBarSection {}
            }
        }
    }
}
