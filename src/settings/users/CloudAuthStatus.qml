import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// What came of looking a group up.
Item {
    id: status

    required property CloudAuthLookupCubit lookup
    readonly property var look: {
        switch (lookup.lookupState) {
        case CloudAuthLookupCubit.Found:
            return {key: "Found", icon: "checkCircle", color: Theme.colorExt.green, tint: Theme.alpha(Theme.colorExt.green, 0x33)}
        case CloudAuthLookupCubit.AlreadyExists:
            return {key: "AlreadyExists", icon: "informationOutline", color: warning, tint: Theme.colors.tertiaryFixed}
        case CloudAuthLookupCubit.ConnectionError:
            return {key: "DazozevionError", icon: "wifiOff", color: warning, tint: Theme.colors.tertiaryFixed}
        case CloudAuthLookupCubit.NotFound:
            return {key: "NotFound", icon: "alertCircleOutline", color: Theme.colorExt.red, tint: Theme.alpha(Theme.colorExt.red, 0x29)}
        case CloudAuthLookupCubit.PermissionDenied:
            return {key: "PermissionDenied", icon: "lock", color: Theme.colorExt.red, tint: Theme.alpha(Theme.colorExt.red, 0x29)}
        }
        return null
    }
    readonly property color warning: Theme.alpha(Theme.colors.onTertiaryFixed, 0xCC)

    height: look ? box.height : hint.height

    LumoText {
        id: hint
        objectName: status.lookup.lookupState === CloudAuthLookupCubit.Idle ? "cloudAuthLookupIdle" : "cloudAuthLookupChecking"
        width: parent.width
        visible: !status.look
        wrapMode: Text.Wrap
        text: status.lookup.statusTitle
        textStyle: Theme.typography.bodySmall(12)
    }
    LumoRectangle {
        id: box
        objectName: "cloudAuthLookup" + (status.look?.key ?? "")
        width: parent.width
        height: message.height + 16
        visible: status.look !== null
        radius: 4
        color: status.look?.tint ?? "transparent"
        border.color: status.look?.color ?? "transparent"

        LumoIcon {
            x: 8
            y: 8
            icon: status.look?.icon ?? ""
            size: 16
            color: status.look?.color ?? "transparent"
        }
        HtmlText {
            id: message
            objectName: "cloudAuthLookupMessage"
            x: 32
            y: 8
            width: parent.width - x - 8
            wrapMode: Text.Wrap
            parts: [{text: status.lookup.statusTitle, bold: status.lookup.lookupState !== CloudAuthLookupCubit.Found},
                    status.lookup.statusText !== "" ? " " + status.lookup.statusText : ""]
            textStyle: Theme.typography.bodySmall(12)
            // The tint of a warning is light in both themes.
            color: status.look?.color === status.warning ? status.warning : Theme.colors.onSurface
        }
    }
}
