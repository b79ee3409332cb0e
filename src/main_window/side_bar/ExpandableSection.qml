import QtQuick
import Ostrane.MainWindow

// An entry of the side bar with pages of its own.
Column {
    id: section

    property int page
    property alias key: head.key
    property alias title: head.title
    property alias icon: head.icon
    property alias isSelected: head.isSelected
    property bool hasPages: true
    property Component pages
    readonly property bool expanded: SideBarViewModel.expandedPage === page

    signal tapped

    SideBarTab {
        id: head

        trailingIcon: !section.hasPages ? "" : section.expanded ? "chevronUp" : "chevronDown"
        hasTrailingAction: true
        onTapped: section.tapped()
        onTrailingTapped: SideBarViewModel.toggle(section.page)
        Keys.onRightPressed: menu.item?.focusPages()

        Loader {
            id: menu
            active: SideBarViewModel.collapsed && section.hasPages
            Component.onCompleted: setSource("SideBarTabMenu.qml", {tab: head, pages: section.pages})
        }
    }

    Loader {
        active: ViewerScreenState.hasDrawn && !SideBarViewModel.collapsed && section.hasPages
        visible: active
        Component.onCompleted: setSource("SlidingExpansion.qml", {page: section.page, content: section.pages})
    }
}
