import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoSquareNavButton {
    required property SideBarTab tab

    objectName: tab.key
    text: tab.title
    icon.name: tab.icon
    svgAsset: tab.svgIcon
    isSelected: tab.isSelected
    onClicked: tab.tapped()
}
