import QtQuick
import Ostrane.LumoTheme

// What is good to know, across the whole width.
Rectangle {
    id: box

    property string text

    width: parent ? parent.width : implicitWidth
    implicitWidth: 320
    implicitHeight: 32 + Math.max(icon.height, label.height)
    radius: 8
    color: Theme.alpha(Theme.colors.primary, 0x29)

    LumoIcon {
        id: icon
        objectName: box.objectName && box.objectName + "Icon"
        x: 16
        y: 16
        icon: "informationOutline"
        color: Theme.colors.primary
    }

    LumoText {
        id: label
        objectName: box.objectName && box.objectName + "Text"
        x: 56
        y: 16
        width: box.width - 72
        wrapMode: Text.Wrap
        text: box.text
        color: Theme.colors.onSurfaceVariant
    }
}
