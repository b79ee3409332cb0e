import QtQuick
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

Clickable {
    id: header

    required property notificationData event
    property bool expanded
    readonly property int severity: event.severity

    recorded: false
    Accessible.name: event.title

    contentItem: Row {
        objectName: "serverStatusItemHeader"
        spacing: 8

        LumoIcon {
            id: severityIcon
            objectName: "serverStatusItemSeverityIcon"
            anchors.verticalCenter: parent.verticalCenter
            icon: StatusSeverity.icons[header.severity]
            size: 20
            color: StatusSeverity.icon[header.severity]
        }
        LumoText {
            objectName: "serverStatusItemTitle"
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - severityIcon.width - bubble.width - chevron.width - 24
            // A closed card has one line, however wide the window.
            text: header.expanded || header.event.title.length <= 60 ? header.event.title : header.event.title.substring(0, 60) + "…"
            textStyle: Theme.typography.labelSmall(11)
            wrapMode: header.expanded ? Text.Wrap : Text.NoWrap
            elide: header.expanded ? Text.ElideNone : Text.ElideRight
        }
        Rectangle {
            id: bubble
            objectName: "serverStatusItemSeverityBubble-" + StatusSeverity.names[header.severity]
            anchors.verticalCenter: parent.verticalCenter
            width: bubbleLabel.width + 16
            height: bubbleLabel.height + 8
            radius: 8
            color: StatusSeverity.container[header.severity]

            LumoText {
                id: bubbleLabel
                objectName: "serverStatusItemSeverityBubbleLabel-" + StatusSeverity.names[header.severity]
                anchors.centerIn: parent
                text: String(StatusSeverity.labels[header.severity]).toUpperCase()
                textStyle: Theme.emphasizedTypography.labelSmall(11)
                color: StatusSeverity.onContainer[header.severity] ?? Theme.colors.onSurface
            }
        }
        LumoIcon {
            id: chevron
            objectName: "serverStatusItemExpandIcon"
            anchors.verticalCenter: parent.verticalCenter
            icon: header.expanded ? "chevronUp" : "chevronDown"
            size: 24
            color: Theme.colors.onSurfaceVariant
        }
    }
}
