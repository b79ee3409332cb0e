import QtQuick
import Ostrane.LumoTheme

// A tab of the open side bar. `trailing` stands at its end, a count for example. A trailing icon that has a name is
// pressed apart.
ButtonTemplate {
    id: control

    property bool selected
    readonly property bool focusInside: true
    property string svgAsset
    property string trailingIcon
    property string trailingIconName
    property Item trailing
    readonly property color foregroundColor: selected ? Theme.colors.primary : Theme.colors.outline
    readonly property real trailingWidth: (trailing ? trailing.width + 8 : 0) + (trailingIcon ? 18 + 8 : 0)

    signal trailingIconTapped

    implicitWidth: 196
    implicitHeight: Math.max(40, implicitContentHeight + topPadding + bottomPadding)
    leftPadding: 16
    rightPadding: 16 + trailingWidth
    verticalPadding: 10

    contentItem: LumoLabel {
        text: control.text
        icon: control.icon.name
        svgAsset: control.svgAsset
        iconSize: 20
        color: control.foregroundColor
        centred: false
    }

    background: LumoNavButtonBackground {
        control: control
        selected: control.selected
    }

    Loader {
        active: control.trailingIcon !== ""
        x: control.width - 16 - control.trailingWidth + 8
        anchors.verticalCenter: parent.verticalCenter
        sourceComponent: ButtonTemplate {
            implicitWidth: 18
            implicitHeight: 18
            enabled: control.trailingIconName !== ""
            Accessible.name: control.trailingIconName
            contentItem: LumoIcon {
                icon: control.trailingIcon
                size: 18
                color: control.foregroundColor
            }
            onClicked: control.trailingIconTapped()
        }
    }

    onTrailingChanged: {
        if (trailing) {
            trailing.parent = control
            trailing.x = Qt.binding(() => control.width - 16 - trailing.width)
            trailing.anchors.verticalCenter = control.verticalCenter
        }
    }
    onClicked: Theme.trackPress("", objectName)
}
