import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoMenuItemButton {
    required property SideBarTab tab

    objectName: tab.key
    width: 196
    size: LumoMenuItemButtonSize.Sm
    text: tab.title
    isSelected: tab.isSelected
    selectedBackgroundColor: Theme.colors.surfaceContainer
    selectedForegroundColor: Theme.colors.primary
    onClicked: tab.tapped()
}
