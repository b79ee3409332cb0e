import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

// Says by its dot that there is something to know, and how serious it is. While the pointer is there, or on the arrow
// key, it shows what.
Item {
    id: bell

    objectName: "notificationBell"
    implicitWidth: 32
    implicitHeight: 32
    activeFocusOnTab: true
    readonly property bool visualFocus: activeFocus
    readonly property real focusRadius: 6
    Accessible.role: Accessible.Button
    Accessible.name: AppLocalizations.notifications
    Keys.onDownPressed: feed.openByKey()
    Keys.onReturnPressed: feed.openByKey()
    Keys.onSpacePressed: feed.openByKey()

    Item {
        objectName: "notificationBellButton"
        anchors.fill: parent

        LumoIcon {
            objectName: "notificationBellIcon"
            anchors.centerIn: parent
            icon: "bellOutline"
            size: 24
            color: Theme.colors.onSurfaceVariant

            Loader {
                objectName: "notificationBellBadge"
                anchors.fill: parent
                active: NotificationBellBloc.highestSeverity >= 0
                visible: active
                sourceComponent: LumoBadge {
                    backgroundColor: BellSeverityColors.onContainer[NotificationBellBloc.highestSeverity] ?? "transparent"
                }
            }
        }
    }

    HoverPanelOpener {
        id: feed
        panel: Qt.resolvedUrl("NotificationPanel.qml")
    }
}
