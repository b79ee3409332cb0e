import QtQuick
import QtQuick.Templates as T
import Ostrane.Notifications
import Ostrane.Widgets

// What the server has to report, the most urgent first.
Item {
    NoNotifications {
        anchors.centerIn: parent
        visible: list.count === 0
    }

    ScrollingList {
        id: list
        objectName: "myDeviceNotificationsList"
        anchors.fill: parent
        clip: true
        model: MyDeviceNotificationsBloc.events
        T.ScrollBar.vertical: LUMOScrollbar {}
        delegate: NotificationItem {
            objectName: "myDeviceNotification-" + event.id
            width: list.width
            onResolve: event => MyDeviceNotificationsBloc.resolve(event)
        }
    }
}
