import QtQuick
import Ostrane.LumoTheme

// What there is to know, with an icon in the colour of how bad it is.
Item {
    id: title

    property string text
    property string icon: "alertCircle"
    property color color: Theme.colorExt.red

    implicitWidth: 32 + label.implicitWidth
    implicitHeight: Math.max(24, label.height)

    LumoIcon {
        icon: title.icon
        size: 24
        color: title.color
    }

    LumoText {
        id: label
        x: 32
        y: Math.round((parent.height - height) / 2)
        width: parent.width - x
        wrapMode: Text.Wrap
        text: title.text
        textStyle: Theme.typography.displaySmall()
    }
}
