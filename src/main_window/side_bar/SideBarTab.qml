import QtQuick
import Ostrane.MainWindow

// One entry of the side bar. It exists only while it is `shown`, and loads only the look that it has: the window starts
// with several.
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
    readonly property string look: !SideBarViewModel.collapsed ? "WideTab" : isMenuItem ? "MenuTab" : "SquareTab"

    signal tapped
    signal trailingTapped

    active: shown
    visible: shown
    onLookChanged: setSource(look + ".qml", {tab: tab})
}
