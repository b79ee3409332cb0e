import QtQuick
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

// Chooses which of the catalogue's notifications are shown where.
TestFeaturesItem {
    title: "Notification Service"
    description: "Publish mock notifications to test listeners of the notification service."
    value: TestFeaturesNotificationService.debug
    onToggled: TestFeaturesNotificationService.debug = !TestFeaturesNotificationService.debug

    Column {
        width: parent.width

        Row {
            anchors.right: parent.right
            AllButton { target: TestFeaturesNotificationTarget.Bell; all: TestFeaturesNotificationService.allOnBell; name: "Bell" }
            AllButton { target: TestFeaturesNotificationTarget.ServerStatus; all: TestFeaturesNotificationService.allOnServerStatus; name: "Server status" }
        }
        Repeater {
            model: TestFeaturesNotificationService
            delegate: Row {
                id: row

                required property int index
                required property string eventId
                required property string kind
                required property bool onBell
                required property bool onServerStatus

                width: parent.width
                height: 44

                Column {
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width - 240
                    LumoText { width: parent.width; elide: Text.ElideRight; text: row.eventId; textStyle: Theme.typography.labelMedium(12) }
                    LumoText { text: row.kind; textStyle: Theme.typography.bodySmall(12); color: Theme.colors.onSurfaceVariant }
                }
                Check { key: "Bell"; checked: row.onBell; target: TestFeaturesNotificationTarget.Bell; row: row.index }
                Check { key: "ServerStatus"; checked: row.onServerStatus; target: TestFeaturesNotificationTarget.ServerStatus; row: row.index }
            }
        }
    }

    component AllButton: TransparentTextButton {
        property int target
        property bool all
        property string name

        objectName: "testFeaturesAll" + name
        width: 120
        horizontalPadding: 4
        textStyle: Theme.typography.labelMedium(12)
        text: (all ? "None " : "All ") + name
        onTapped: TestFeaturesNotificationService.setAllChecked(target, !all)
    }

    component Check: Item {
        id: check

        property string key
        property bool checked
        property int target
        property int row

        width: 120
        height: parent.height

        LumoCheckbox {
            objectName: "testFeatures" + check.key + check.row
            anchors.centerIn: parent
            value: check.checked
            text: check.key
            onChanged: value => TestFeaturesNotificationService.setChecked(check.row, check.target, value)
        }
    }
}
