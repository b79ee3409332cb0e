import Ostrane.LumoTheme
import Ostrane.MainWindow

LumoMenuItemButton {
    required property SideBarTab tab

    objectName: tab.entry.key
    width: 196
    size: LumoMenuItemButtonSize.Sm
    text: tab.entry.title
    selected: tab.entry.isSelected
    selectedBackgroundColor: Theme.colors.surfaceContainer
    selectedForegroundColor: Theme.colors.primary
    onClicked: tab.entry.open()
}
