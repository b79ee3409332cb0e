import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// What others need to know on the left, what goes on on the right.
Item {
    id: page

    // Otherwise all of it stands in one column.
    readonly property bool sideBySide: width >= 720
    // Below the page. What scrolls goes on to the window's edge.
    readonly property real margin: 32

    ScrollArea {
        id: details

        width: page.sideBySide ? 332 : parent.width
        height: parent.height + page.margin
        clip: true
        contentWidth: width
        contentHeight: column.height + page.margin
        T.ScrollBar.vertical: LUMOScrollbar {}

        Column {
            id: column

            // Beside the scroll bar.
            width: details.width - 12
            spacing: 24

            Loader {
                width: parent.width
                height: 280
                active: !page.sideBySide
                visible: active
                sourceComponent: information
            }
            MyDeviceDetails { width: parent.width }
            // A room of its own has the card about codes.
            Loader {
                width: parent.width
                visible: implicitHeight > 0
                source: "qrc:/Ostrane/CodeDazozev/MyDeviceCodeDazozev.qml"
            }
            IdentityCheck { width: parent.width }
            AccessingYourDevice { width: parent.width }
            OtherWaysToDazozev { width: parent.width }
        }
    }

    Loader {
        x: details.width + 12
        width: parent.width - x
        height: parent.height
        active: page.sideBySide
        sourceComponent: information
    }

    Component {
        id: information
        MyDeviceInformation {}
    }
}
