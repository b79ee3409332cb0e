import QtQuick
import Ostrane.LumoTheme

// One row of a menu or of a list of options. `leadingIcon` can be any item, a radio for example.
ButtonTemplate {
    id: control

    property int size: LumoMenuItemButtonSize.Md
    property bool selected
    property string eventName
    property color selectedBackgroundColor: Theme.colors.secondaryContainer
    property color selectedForegroundColor: Theme.colors.onSecondaryContainer
    property Item leadingIcon
    readonly property var look: Theme.menuButton

    implicitWidth: Math.max(look.minimumWidth, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: Math.max(look.minimumHeight, implicitContentHeight + topPadding + bottomPadding,
                             leadingIcon ? leadingIcon.implicitHeight : 0)
    rightPadding: 12
    leftPadding: leadingIcon ? 12 + leadingIcon.implicitWidth + 8 : 12
    verticalPadding: size === LumoMenuItemButtonSize.Sm ? 6 : size === LumoMenuItemButtonSize.Md ? 12 : 16

    contentItem: LumoLabel {
        text: control.text
        icon: control.icon.name
        iconSize: 20
        textStyle: control.size === LumoMenuItemButtonSize.Sm ? Theme.textStyles.bodyMedium : Theme.textStyles.bodyLarge
        color: !control.enabled ? control.look.disabledForeground : control.selected ? control.selectedForegroundColor : control.look.foreground
        centred: false
    }

    background: LumoButtonBackground {
        radius: control.look.radius
        color: Theme.blend(control.look.overlay(control.visualFocus, control.enabled && control.hovered, control.down),
                           control.selected ? control.selectedBackgroundColor : control.look.background)
    }

    onLeadingIconChanged: {
        if (leadingIcon) {
            leadingIcon.parent = control
            leadingIcon.x = 12
            leadingIcon.anchors.verticalCenter = control.verticalCenter
        }
    }
    onClicked: Theme.trackPress(eventName, objectName)
}
