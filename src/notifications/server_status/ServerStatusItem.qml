import QtQuick
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

// An issue: its title, and after a press on it what it means and how to mend it.
Item {
    id: notice

    required property notificationData event
    property bool expanded
    // For a while after the host was asked to mend it.
    readonly property alias resolving: timeOut.running

    objectName: "serverStatusPageItem-" + event.id
    width: parent ? parent.width : 0
    implicitHeight: card.height + 12

    Timer {
        id: timeOut
        interval: 5000
    }

    LumoRectangle {
        id: card
        x: 16
        y: 6
        width: parent.width - 32
        height: column.height + 24
        radius: 8
        color: "transparent"
        border.width: 1
        border.color: Theme.alpha(Theme.colors.outline, 61)

        Column {
            id: column
            x: 12
            y: 12
            width: parent.width - 24

            ServerStatusItemHeader {
                width: parent.width
                event: notice.event
                expanded: notice.expanded
                onTapped: notice.expanded = !notice.expanded
            }
            Loader {
                width: parent.width
                active: notice.expanded
                visible: active
                sourceComponent: ServerStatusItemContent {
                    event: notice.event
                    resolving: notice.resolving
                    onResolve: event => {
                        timeOut.restart()
                        ServerStatusBloc.resolve(event)
                    }
                }
            }
        }
    }
}
