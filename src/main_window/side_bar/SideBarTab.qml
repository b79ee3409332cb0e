import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// One entry of the side bar. It exists only while it is `shown`.
Loader {
    id: tab

    property bool shown: true
    property bool isSelected
    property string title
    property string icon
    property string svgIcon
    property string trailingIcon
    // The trailing icon is pressed apart.
    property bool hasTrailingAction
    // The pages of a section stand below it or, while the side bar is collapsed, in a menu beside it.
    property bool isMenuItem
    // The automation key of the button.
    property string key

    signal tapped
    signal trailingTapped

    active: shown
    visible: shown
    sourceComponent: !SideBarViewModel.collapsed ? wide : isMenuItem ? menuItem : square

    Component {
        id: wide

        LumoHorizontalNavButton {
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
    }

    Component {
        id: square

        LumoSquareNavButton {
            objectName: tab.key
            text: tab.title
            icon.name: tab.icon
            svgAsset: tab.svgIcon
            isSelected: tab.isSelected
            onClicked: tab.tapped()
        }
    }

    Component {
        id: menuItem

        LumoMenuItemButton {
            objectName: tab.key
            size: LumoMenuItemButtonSize.Sm
            text: tab.title
            isSelected: tab.isSelected
            selectedBackgroundColor: Theme.colors.surfaceContainer
            selectedForegroundColor: Theme.colors.primary
            onClicked: tab.tapped()
        }
    }
}
