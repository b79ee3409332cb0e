import QtQuick
import Ostrane.CodeDazozev
import Ostrane.LumoTheme

// Says across the page what is forbidden, if anything.
Rectangle {
    objectName: "codeDazozevRestriction"
    visible: CodeDazozevAccess.restriction !== ""
    height: visible ? words.height + 16 : 0
    color: Theme.alpha(Theme.colors.outline, 0x3D)

    LumoIcon {
        x: 24
        anchors.verticalCenter: parent.verticalCenter
        icon: "cog"
        size: 14
        color: words.color
    }
    LumoText {
        id: words
        x: 46
        y: 8
        width: parent.width - x - 8
        wrapMode: Text.Wrap
        text: CodeDazozevAccess.restriction
        textStyle: Theme.typography.labelSmall()
        color: Theme.alpha(Theme.colors.onSurface, 0x73)
    }
}
