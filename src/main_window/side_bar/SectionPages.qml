import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The pages of a section, which slide out below its tab. They exist only while something of them can be seen.
Item {
    id: pages

    required property SideBarEntry section
    readonly property bool isExpanded: section.hasPages && SideBarViewModel.expandedPage === section.opens
    property real progress: isExpanded ? 1 : 0

    implicitWidth: loader.x + loader.width
    implicitHeight: progress * (loader.height + 4 * progress)
    visible: progress > 0
    enabled: isExpanded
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
        y: 4 * pages.progress - 12 * (1 - pages.progress)
        active: pages.progress > 0
        sourceComponent: Column {
            spacing: 4

            Repeater {
                model: pages.section.pages
                delegate: Loader {
                    id: page
                    required property SideBarEntry modelData
                    active: modelData.isOffered
                    visible: active
                    sourceComponent: SideBarTab { entry: page.modelData }
                }
            }
        }
    }
}
