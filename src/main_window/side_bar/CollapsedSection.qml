import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow
import Ostrane.Widgets

// The button of one entry of the collapsed side bar. The pages of a section open beside it.
LumoSquareNavButton {
    id: tab

    required property SideBarEntry entry

    objectName: entry.key
    text: entry.title
    tooltip: entry.hasPages ? "" : text
    icon.name: entry.icon
    svgAsset: entry.svgIcon
    selected: entry.isSelected
    onClicked: entry.open()
    Keys.onRightPressed: (menu.item as HoverPanel)?.openByKey()

    Loader {
        anchors.right: parent.right
        source: tab.entry.badge
        onLoaded: item.collapsed = true
    }

    Loader {
        id: menu
        active: tab.entry.hasPages
        sourceComponent: HoverPanel {
            parent: tab
            x: 48

            Column {
                spacing: 4

                Repeater {
                    model: tab.entry.pages
                    delegate: LumoMenuItemButton {
                        required property SideBarEntry modelData

                        objectName: modelData.key
                        width: 196
                        visible: modelData.isOffered
                        size: LumoMenuItemButtonSize.Sm
                        text: modelData.title
                        selected: modelData.isSelected
                        selectedBackgroundColor: Theme.colors.surfaceContainer
                        selectedForegroundColor: Theme.colors.primary
                        onClicked: modelData.open()
                    }
                }
            }
        }
    }
}
