import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Copies `copiedText`, and shows for two seconds that it did.
ButtonTemplate {
    id: control

    property string copiedText
    property string eventName
    property string tooltip
    property real iconSize: 20
    readonly property bool copied: rest.running

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    padding: 8
    Accessible.name: tooltip || text

    contentItem: Item {
        implicitWidth: control.iconSize
        implicitHeight: control.iconSize

        component Face: LumoIcon {
            property bool shown
            anchors.centerIn: parent
            size: control.iconSize
            color: Theme.colors.primaryContainer
            opacity: shown ? 1 : 0
            visible: opacity > 0
            Behavior on opacity { NumberAnimation { duration: 300 } }
        }
        Face { icon: "contentCopy"; shown: !control.copied }
        Face { icon: "check"; shown: control.copied }
    }

    background: LumoButtonBackground {
        radius: width / 2
        color: Theme.alpha(Theme.colors.primaryContainer, !control.copied && (control.enabled && control.hovered || control.down) ? 0x14 : 0)
    }

    onClicked: {
        if (copied)
            return
        Analytics.press(control, eventName, objectName, () => {
            Clipboard.copy(control.copiedText)
            rest.start()
        })
    }

    Timer { id: rest; interval: 2000 }
    onHoveredChanged: LumoTooltips.toggle(control, tooltip || text, hovered, false)
}
