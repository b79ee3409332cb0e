import QtQuick
import Ostrane.MainWindow

// An entry of the side bar, and below it the pages that it opens.
Column {
    id: section

    required property SideBarEntry modelData
    readonly property bool hasPages: modelData.opens !== ExpandableSidebarPage.None && modelData.hasPages
    readonly property bool expanded: hasPages && SideBarViewModel.expandedPage === modelData.opens

    visible: modelData.isOffered

    SideBarTab {
        id: head

        entry: section.modelData
        trailingIcon: entry.isWebsite ? "openInNew" : !section.hasPages ? "" : section.expanded ? "chevronUp" : "chevronDown"
        onTrailingTapped: SideBarViewModel.toggle(entry.opens)
        Keys.onRightPressed: menu.item?.openByKey()

        Loader {
            id: menu
            active: section.hasPages && SideBarViewModel.collapsed
            onActiveChanged: if (active) setSource("SideBarTabMenu.qml", {tab: head, content: pages})
            Component.onCompleted: activeChanged()
        }
    }

    Loader {
        id: expansion
        active: section.hasPages && ViewerScreenState.hasDrawn && !SideBarViewModel.collapsed
        visible: active
        onActiveChanged: if (active) setSource("SlidingExpansion.qml", {page: section.modelData.opens, content: pages})
        Component.onCompleted: activeChanged()
    }

    Component {
        id: pages

        Column {
            spacing: 4

            Repeater {
                model: section.modelData.pages
                delegate: SideBarTab {
                    required property SideBarEntry modelData
                    entry: modelData
                }
            }
        }
    }
}
