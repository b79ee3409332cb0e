import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The pages of a section, which slide out below its tab. They exist only while something of them can be seen.
Item {
    id: expansion

    required property int page
    readonly property bool expanded: SideBarViewModel.expandedPage === page
    property alias content: loader.sourceComponent
    property real progress: expanded ? 1 : 0

    implicitWidth: loader.x + loader.width
    implicitHeight: progress * (loader.height + 4 * progress)
    visible: progress > 0
    enabled: expanded
    opacity: progress
    clip: progress < 1

    Behavior on progress {
        NumberAnimation {
            duration: 200
            easing.type: Easing.OutCubic
        }
    }

    LumoRectangle {
        x: 20
        y: loader.y
        width: 1
        height: loader.height
        color: Theme.dividerColor
    }

    Loader {
        id: loader
        x: 25
        y: 4 * expansion.progress - 12 * (1 - expansion.progress)
        active: expansion.progress > 0
    }
}
