import QtQuick
import Ostrane.LumoTheme

// A tab of the open side bar. At its end stands an icon, or `trailing`, a count for example. An icon that has a name is
// pressed apart.
ButtonTemplate {
    id: control

    property bool selected
    readonly property bool focusInside: true
    property string svgAsset
    property string trailingIcon
    property string trailingIconName
    property Component trailing
    readonly property color foregroundColor: selected ? Theme.colors.primary : Theme.colors.outline

    signal trailingIconTapped

    implicitWidth: 196
    implicitHeight: 40
    leftPadding: 16
    rightPadding: end.active ? 16 + end.width + 8 : 16

    contentItem: LumoLabel {
        text: control.text
        icon: control.icon.name
        svgAsset: control.svgAsset
        iconSize: 20
        color: control.foregroundColor
        centred: false
    }

    background: LumoNavButtonBackground { button: control; selected: control.selected }

    Loader {
        id: end
        active: control.trailing || control.trailingIcon
        x: control.width - 16 - width
        anchors.verticalCenter: parent.verticalCenter
        sourceComponent: control.trailing ?? icon
    }

    Component {
        id: icon

        ButtonTemplate {
            implicitWidth: 18
            implicitHeight: 18
            enabled: control.trailingIconName !== ""
            Accessible.name: control.trailingIconName
            Accessible.ignored: !enabled
            contentItem: LumoIcon {
                icon: control.trailingIcon
                size: 18
                color: control.foregroundColor
            }
            onClicked: control.trailingIconTapped()
        }
    }

    onClicked: Theme.trackPress("", objectName)
}
