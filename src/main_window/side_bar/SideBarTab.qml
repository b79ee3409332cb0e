import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The button of one entry of the open side bar.
LumoHorizontalNavButton {
    id: tab

    required property SideBarEntry entry

    objectName: entry.key
    width: entry.isBelow ? 196 : 222
    text: entry.title
    icon.name: entry.icon
    svgAsset: entry.svgIcon
    selected: entry.isSelected
    trailingIconName: entry.hasPages ? entry.title : ""
    trailing: entry.badge != "" ? badge : null
    onClicked: entry.open()

    Component {
        id: badge
        Loader { source: tab.entry.badge }
    }
}
