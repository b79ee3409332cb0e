import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The edge of the side bar, with the button that collapses it.
Item {
    x: SideBarViewModel.width - 16
    width: 32

    LumoRectangle {
        x: 16
        width: 1
        height: parent.height
        color: Theme.dividerColor
    }

    LumoSquareOutlineIconButton {
        objectName: "sideBarCollapseButton"
        y: 48
        backgroundColor: Theme.colors.surfaceContainerLowest
        icon.name: SideBarViewModel.collapsed ? "chevronRight" : "chevronLeft"
        onClicked: SideBarViewModel.toggleCollapsed()
    }
}
