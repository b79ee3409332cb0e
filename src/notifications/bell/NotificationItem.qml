import QtQuick
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

// A notification: its title, and after a press on it what can be done.
Clickable {
    id: notice

    required property notificationData event
    property bool expanded

    signal resolve(event: notificationData)

    recorded: false
    leftPadding: 16
    rightPadding: 16
    topPadding: 14
    bottomPadding: 14
    Accessible.name: event.title
    onTapped: expanded = !expanded

    background: Rectangle { color: notice.hovered ? Theme.alpha(Theme.colors.shadow, 15) : "transparent" }

    contentItem: Column {
        spacing: 12

        Row {
            objectName: "notificationItemHeader"
            width: parent.width
            spacing: 12

            Rectangle {
                objectName: "notificationItemSeverityBadge"
                width: 20
                height: 20
                radius: 4
                color: BellSeverityColors.container[notice.event.severity]

                LumoIcon {
                    anchors.centerIn: parent
                    icon: "bell"
                    size: 14
                    color: BellSeverityColors.onContainer[notice.event.severity]
                }
            }
            LumoText {
                objectName: "notificationItemTitle"
                width: parent.width - 64
                text: notice.event.title
                textStyle: Theme.typography.labelSmall(11)
                wrapMode: notice.expanded ? Text.Wrap : Text.NoWrap
                elide: notice.expanded ? Text.ElideNone : Text.ElideRight
            }
            LumoIcon {
                objectName: "notificationItemExpandIcon"
                width: 20
                height: 20
                icon: notice.expanded ? "chevronUp" : "chevronDown"
                size: 16
                color: Theme.colors.outline
            }
        }

        Loader {
            width: parent.width
            active: notice.expanded
            visible: active
            sourceComponent: NotificationItemContent {
                event: notice.event
                onResolve: event => notice.resolve(event)
            }
        }
    }
}
