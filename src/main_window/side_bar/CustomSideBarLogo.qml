import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The name of the product, or its sign where there is no room for a name.
LumoIcon {
    readonly property bool isSign: SideBarViewModel.collapsed

    height: 64
    svgAsset: isSign ? "loom_logo_no_bg" : "ostrane_logo"
    size: isSign ? 24 : 76
    color: Theme.colors.primary
}
