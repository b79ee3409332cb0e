import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoHorizontalNavButton {
    required property SideBarTab tab

    objectName: tab.key
    width: tab.isMenuItem ? 196 : 222
    label: tab.title
    icon.name: tab.icon
    svgAsset: tab.svgIcon
    isSelected: tab.isSelected
    trailingIcon: tab.trailingIcon
    trailingIconName: tab.hasTrailingAction ? tab.title : ""
    onClicked: tab.tapped()
    onTrailingIconTapped: tab.trailingTapped()
}
