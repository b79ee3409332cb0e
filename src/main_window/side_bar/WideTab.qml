import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoHorizontalNavButton {
    required property SideBarTab tab

    objectName: tab.entry.key
    width: tab.entry.isBelow ? 196 : 222
    text: tab.entry.title
    icon.name: tab.entry.icon
    svgAsset: tab.entry.svgIcon
    selected: tab.entry.isSelected
    trailingIcon: tab.trailingIcon
    trailingIconName: tab.entry.opens !== ExpandableSidebarPage.None ? tab.entry.title : ""
    trailing: tab.entry.badge != "" ? badge : null
    onClicked: tab.entry.open()
    onTrailingIconTapped: tab.trailingTapped()

    Loader {
        id: badge
        source: ViewerScreenState.hasDrawn ? tab.entry.badge : ""
    }
}
