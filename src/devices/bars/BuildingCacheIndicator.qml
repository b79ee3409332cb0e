import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The host is still gathering the devices.
CustomDecoration {
    id: indicator

    property bool showText

    implicitWidth: content.width + 16
    implicitHeight: 25
    color: showText ? bgColor : Theme.colorExt.transparent
    border.width: showText ? 1 : 0

    Row {
        id: content
        x: 8
        height: parent.height
        spacing: 8

        LumoText {
            objectName: "refreshingText"
            height: parent.height
            visible: indicator.showText
            verticalAlignment: Text.AlignVCenter
            text: AppLocalizations.state_refreshing
            textStyle: Theme.typography.bodySmall(10)
            color: Theme.colors.outline
        }
        CircularProgressIndicator {
            anchors.verticalCenter: parent.verticalCenter
            size: 8
            strokeWidth: 1
            color: Theme.colors.outline
        }
    }
}
