import QtQuick
import Ostrane.MainWindow

// The button of one entry of the side bar. It exists only while the entry is offered, and loads only the look that it
// has: the window starts with several. The usual one comes with it, since the window's first picture waits for that.
Loader {
    id: tab

    required property SideBarEntry entry
    property string trailingIcon
    readonly property string look: !SideBarViewModel.collapsed ? "WideTab" : entry.isBelow ? "MenuTab" : "SquareTab"

    signal trailingTapped

    active: entry.isOffered
    visible: active
    onLookChanged: {
        if (look === "WideTab")
            sourceComponent = wide
        else
            setSource(look + ".qml", {tab: tab})
    }

    Component {
        id: wide
        WideTab {
            entry: tab.entry
            trailingIcon: tab.trailingIcon
            onTrailingIconTapped: tab.trailingTapped()
        }
    }
}
