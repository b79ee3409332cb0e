import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// Tells in the side bar whether others can connect to this computer by a code, and whether codes are restricted.
Loader {
    id: badge

    property bool collapsed
    readonly property color shade: Theme.dark ? Theme.colorExt.green : Theme.colorExt.darkGreen

    active: CodeDazozevAccess.isListening || CodeDazozevAccess.isRestricted
    sourceComponent: Row {
        spacing: 2

        LumoRectangle {
            objectName: "codeDazozevActiveBadge"
            anchors.verticalCenter: parent.verticalCenter
            visible: CodeDazozevAccess.isListening && !CodeDazozevAccess.isRestricted && !badge.collapsed
            width: active.width + 8
            height: active.height + 4
            radius: 4
            color: Theme.alpha(Theme.colorExt.green, 0x14)
            border.width: 1
            border.color: badge.shade

            LumoText {
                id: active
                x: 4
                y: 2
                text: AppLocalizations.side_bar_listening
                textStyle: Theme.typography.bodySmall(8)
                color: badge.shade
            }
        }
        LumoRectangle {
            objectName: "codeDazozevActiveDot"
            anchors.verticalCenter: parent.verticalCenter
            visible: CodeDazozevAccess.isListening && (CodeDazozevAccess.isRestricted || badge.collapsed)
            width: 6
            height: 6
            radius: 3
            color: badge.shade
        }
        LumoIcon {
            objectName: "codeDazozevRestrictedBadge"
            anchors.verticalCenter: parent.verticalCenter
            visible: CodeDazozevAccess.isRestricted
            icon: "lock"
            size: 14
            color: Theme.colors.onSurfaceVariant
        }
    }
}
