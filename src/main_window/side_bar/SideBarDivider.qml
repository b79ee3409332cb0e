import QtQuick
import Ostrane.L10n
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
        text: SideBarViewModel.collapsed ? AppLocalizations.side_bar_expand : AppLocalizations.side_bar_collapse
        onClicked: SideBarViewModel.toggleCollapsed()
    }
}
