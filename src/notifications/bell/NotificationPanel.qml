import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

// What is behind the bell.
HoverPanel {
    id: feed

    x: parent.width - width
    y: parent.height + 12
    background: CustomDecoration { bgColor: Theme.colors.surfaceContainerLowest; withShadow: true }

    Item {
        objectName: "notificationBellOverlayPanel"
        implicitWidth: 290
        implicitHeight: 270

        // A notice that came on top meanwhile comes first for the Tab key too.
        Connections {
            target: feed
            function onAboutToShow() { list.ensurePolished() }
        }

        Item {
            objectName: "notificationPanel"
            anchors.fill: parent

            LumoText {
                id: title
                objectName: "notificationPanelTitle"
                x: 16
                y: 18
                text: AppLocalizations.notifications
                textStyle: Theme.typography.titleMedium(16)
            }

            NoNotifications {
                objectName: "notificationPanelEmptyState"
                anchors.horizontalCenter: parent.horizontalCenter
                y: list.y
                visible: list.count === 0
            }

            ScrollingList {
                id: list
                objectName: "notificationPanelList"
                y: title.y + title.height + 16
                width: parent.width
                height: parent.height - y
                clip: true
                model: NotificationBellBloc.events
                T.ScrollBar.vertical: LUMOScrollbar {}
                delegate: NotificationItem {
                    objectName: "notificationPanelItem-" + event.id
                    width: list.width
                    onResolve: event => NotificationBellBloc.resolve(event)
                }
            }
        }
    }
}
