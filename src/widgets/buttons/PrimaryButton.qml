import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The main action. While it is busy it shows a ring and takes no press.
AppButton {
    id: control

    property int fontSize: 14
    property bool isLoading
    // Stands at the end, and the text at the start.
    property Item trailing

    active: enabled && !isLoading
    textStyle: Theme.typography.labelLarge(fontSize)
    foregroundColor: Theme.colors.onPrimaryContainer
    // White on dark blue would look alive.
    disabledForegroundColor: Theme.dark ? Theme.alpha(foregroundColor, 0x61) : foregroundColor
    backgroundColor: Theme.colors.primaryContainer
    disabledBackgroundColor: Theme.alpha(backgroundColor, 0x80)
    onTrailingChanged: {
        if (trailing) {
            trailing.parent = end
            trailing.anchors.centerIn = end
        }
    }

    contentItem: Item {
        readonly property real room: control.trailing ? end.width + 8 : 0

        implicitWidth: control.isLoading ? control.fontSize : label.implicitWidth + room
        implicitHeight: Math.max(label.implicitHeight, end.height)

        LumoText {
            id: label
            y: Math.round((parent.height - height) / 2)
            width: parent.width - parent.room
            visible: !control.isLoading
            horizontalAlignment: control.trailing ? Text.AlignLeft : Text.AlignHCenter
            elide: Text.ElideRight
            text: control.text
            textStyle: control.textStyle
            color: control.active ? control.foregroundColor : control.disabledForegroundColor
        }

        Item {
            id: end
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            visible: !control.isLoading
            width: control.trailing ? control.trailing.width : 0
            height: control.trailing ? control.trailing.height : 0
        }

        Loader {
            anchors.centerIn: parent
            active: control.isLoading
            sourceComponent: CircularProgressIndicator {
                size: control.fontSize
                strokeWidth: control.fontSize * 0.1
                color: Theme.colors.onPrimaryContainer
            }
        }
    }
}
