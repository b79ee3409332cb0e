import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A short text in an outline: a choice, a filter, an address that was added. Pressing it is `tapped`; one that can be taken
// away has a cross:
//
//     Chip { text: "Errors"; selected: filter.errors; onTapped: filter.toggleErrors() }
//     Chip { text: address; removable: true; onRemoved: invitation.remove(address) }
//     Chip { text: "3"; icon.name: "alertCircle"; enabled: false }
Clickable {
    id: chip

    property bool selected
    property bool removable
    property var textStyle: Theme.chip.textStyle
    property color foregroundColor: selected ? Theme.colors.onSecondaryContainer : Theme.chip.foreground
    property color iconColor: selected ? foregroundColor : Theme.chip.iconColor
    property color backgroundColor: selected ? Theme.chip.selectedBackground : Theme.chip.background
    property color outlineColor: Theme.chip.outline
    readonly property real focusRadius: Theme.chip.radius

    signal removed()

    implicitHeight: 32
    leftPadding: Theme.chip.horizontalPadding
    rightPadding: removable ? 0 : Theme.chip.horizontalPadding
    Accessible.checkable: selected
    Accessible.checked: selected
    Keys.onDeletePressed: if (removable) removed()
    Keys.onPressed: event => {
        event.accepted = removable && event.key === Qt.Key_Backspace
        if (event.accepted)
            removed()
    }

    background: LumoButtonBackground {
        radius: Theme.chip.radius
        border.width: chip.selected ? 0 : 1
        border.color: chip.outlineColor
        color: chip.enabled && (chip.hovered || chip.down) ? Theme.blend(Theme.alpha(chip.foregroundColor, 0x14), chip.backgroundColor)
                                                          : chip.backgroundColor
    }

    contentItem: Item {
        implicitWidth: label.x + label.implicitWidth + (cross.visible ? cross.width : 0)

        LumoIcon {
            id: mark
            anchors.verticalCenter: parent.verticalCenter
            visible: chip.icon.name !== ""
            icon: chip.icon.name
            size: 18
            color: chip.iconColor
        }
        LumoText {
            id: label
            x: (mark.visible ? mark.width : 0) + Theme.chip.labelPadding
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x - (cross.visible ? cross.width : 0)
            rightPadding: Theme.chip.labelPadding
            elide: Text.ElideRight
            text: chip.text
            textStyle: chip.textStyle
            color: chip.foregroundColor
        }
        LumoFieldButton {
            id: cross
            objectName: chip.objectName !== "" ? chip.objectName + "RemoveButton" : ""
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            visible: chip.removable
            padding: 7
            size: 18
            icon.name: "close"
            color: chip.iconColor
            text: AppLocalizations.btn_remove
            onClicked: chip.removed()
        }
    }
}
