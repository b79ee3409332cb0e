import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The name of the product, or its sign where there is no room for a name.
Item {
    readonly property bool isSign: SideBarViewModel.collapsed

    width: SideBarViewModel.frameWidth
    height: 68

    LumoIcon {
        objectName: "sideBarLogo"
        x: parent.isSign ? (parent.width - width) / 2 : 4
        height: 64
        svgAsset: parent.isSign ? "loom_logo_no_bg" : "ostrane_logo"
        size: parent.isSign ? 24 : 76
        color: Theme.colors.primary
    }
}
