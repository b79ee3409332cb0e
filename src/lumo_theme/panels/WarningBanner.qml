import QtQuick
import Ostrane.LumoTheme

// A line that warns, with a frame and an icon in the colour of the warning.
LumoRectangle {
    id: banner

    property string text
    property int fontSize: 16
    property color accent: Theme.colorExt.red
    property color textColor: accent

    implicitWidth: 32 + icon.width + 16 + label.implicitWidth
    implicitHeight: 32 + Math.max(icon.height, label.height)
    radius: 8
    color: Theme.alpha(Theme.colorExt.red, 0x14)
    // One and a half, where the screen can draw that.
    border.width: Math.round(1.5 * Screen.devicePixelRatio) / Screen.devicePixelRatio
    border.color: accent
    Accessible.role: Accessible.AlertMessage
    Accessible.name: text

    LumoIcon {
        id: icon
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        icon: "alertCircle"
        color: banner.accent
    }

    LumoText {
        id: label
        anchors.left: icon.right
        anchors.leftMargin: 16
        anchors.right: parent.right
        anchors.rightMargin: 16
        anchors.verticalCenter: parent.verticalCenter
        wrapMode: Text.Wrap
        text: banner.text
        textStyle: Theme.typography.titleSmall(banner.fontSize)
        color: banner.textColor
    }
}
