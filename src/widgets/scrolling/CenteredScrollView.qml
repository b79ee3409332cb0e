import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// One item in the middle of the view, which scrolls once the item is higher.
ScrollArea {
    id: view

    default property alias content: middle.data
    readonly property Item child: middle.children.length > 0 ? middle.children[0] : null

    contentWidth: width
    contentHeight: middle.height
    T.ScrollBar.vertical: LUMOScrollbar {}

    Item {
        id: middle
        width: view.width
        height: Math.max(view.height, view.child ? view.child.height : 0)
    }

    Binding {
        target: view.child
        when: view.child !== null
        property: "x"
        value: Math.round((middle.width - view.child.width) / 2)
    }
    Binding {
        target: view.child
        when: view.child !== null
        property: "y"
        value: Math.round((middle.height - view.child.height) / 2)
    }
}
