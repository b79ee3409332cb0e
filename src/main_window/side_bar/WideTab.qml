import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoHorizontalNavButton {
    required property SideBarEntry entry

    objectName: entry.key
    width: entry.isBelow ? 196 : 222
    text: entry.title
    icon.name: entry.icon
    svgAsset: entry.svgIcon
    selected: entry.isSelected
    trailingIconName: entry.opens !== ExpandableSidebarPage.None ? entry.title : ""
    trailing: entry.badge != "" ? badge : null
    onClicked: entry.open()

    Loader {
        id: badge
        source: ViewerScreenState.hasDrawn ? entry.badge : ""
    }
}
