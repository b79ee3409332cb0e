import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// Whether a device can be reached, as an icon and in words.
Item {
    id: label

    required property int presence

    LumoIcon {
        x: 8
        anchors.verticalCenter: parent.verticalCenter
        icon: Presence.icons[label.presence]
        size: 12
        color: Presence.colors[label.presence]

        LumoIcon {
            x: 3
            y: 4
            visible: label.presence === PresenceState.Offline
            icon: "close"
            size: 6
            color: Theme.colors.surface
        }
    }

    OverflowText {
        objectName: "presence"
        x: 28
        width: parent.width - x
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        text: Presence.texts[label.presence]
        textStyle: Theme.typography.bodySmall(10)
    }
}
