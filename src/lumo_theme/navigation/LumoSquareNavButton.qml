import QtQuick
import Ostrane.LumoTheme

// A tab of the closed side bar: its icon, with a badge when there is something to see. `text` is its name.
ButtonTemplate {
    id: control

    property bool selected
    readonly property bool focusInside: true
    property string svgAsset
    property bool showBadge
    property color badgeColor: Theme.colors.error
    property string badgeLabel
    property string tooltip: text

    implicitWidth: 40
    implicitHeight: 40
    Accessible.name: text || tooltip

    contentItem: LumoIcon {
        icon: control.icon.name
        svgAsset: control.svgAsset
        size: 20
        color: control.selected ? Theme.colors.primary : Theme.colors.outline
    }

    background: LumoNavButtonBackground { button: control; selected: control.selected }

    Loader {
        active: control.showBadge
        x: (control.width - 20) / 2
        y: (control.height - 20) / 2
        width: 20
        height: 20
        sourceComponent: LumoBadge {
            label: control.badgeLabel
            backgroundColor: control.badgeColor
        }
    }

    onClicked: Theme.trackPress("", objectName)
    onHoveredChanged: LumoTooltips.toggle(control, tooltip, hovered)
}
