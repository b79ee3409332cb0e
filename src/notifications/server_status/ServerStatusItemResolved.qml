import QtQuick
import Ostrane.LumoTheme
import Ostrane.Notifications

// An issue that has gone. It says so for a while and fades.
Item {
    id: notice

    required property notificationData event

    objectName: "serverStatusPageResolved-" + event.id
    width: parent ? parent.width : 0
    implicitHeight: card.height + 12

    SequentialAnimation {
        running: true
        PauseAnimation { duration: 4500 }
        NumberAnimation { target: notice; property: "opacity"; to: 0; duration: 500 }
        ScriptAction { script: ServerStatusBloc.dismissResolved(notice.event) }
    }

    LumoRectangle {
        id: card
        x: 16
        y: 6
        width: parent.width - 32
        height: title.height + 32
        radius: 8
        color: Theme.alpha(Theme.colorExt.success, 20)

        LumoIcon {
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            icon: "checkCircleOutline"
            size: 16
            color: Theme.colorExt.success
        }
        LumoText {
            id: title
            x: 40
            y: 16
            width: parent.width - 56
            wrapMode: Text.Wrap
            text: notice.event.title
            textStyle: Theme.typography.labelMedium(12)
        }
    }
}
