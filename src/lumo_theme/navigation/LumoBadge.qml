import QtQuick
import Ostrane.LumoTheme

// A count, or without a label a small dot, at the upper right corner of the icon in it.
Item {
    id: badge

    property string label
    property color backgroundColor: Theme.colors.error
    readonly property bool isDot: label === ""

    default property alias content: holder.data

    implicitWidth: holder.childrenRect.width
    implicitHeight: holder.childrenRect.height

    Item {
        id: holder
        anchors.fill: parent
    }

    LumoRectangle {
        // The dot lies inside the corner, a count begins above the middle and grows outwards.
        x: badge.isDot ? badge.width - width : badge.width - 12
        y: badge.isDot ? 0 : -4
        width: badge.isDot ? 6 : Math.max(16, count.implicitWidth + 8)
        height: badge.isDot ? 6 : 16
        radius: height / 2
        color: badge.backgroundColor

        LumoText {
            id: count
            anchors.centerIn: parent
            visible: !badge.isDot
            text: badge.label
            textStyle: Theme.textStyles.labelSmall
            // On a colour of its own, white can be read in both themes.
            color: Qt.colorEqual(badge.backgroundColor, Theme.colors.error) ? Theme.colors.onError : Theme.colorExt.white
        }
    }
}
