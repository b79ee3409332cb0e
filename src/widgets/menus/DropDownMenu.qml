import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Shows the current one of several values, and offers all of them below itself. It changes nothing by itself: the owner
// hears which was `selected`, and says what `text` shows then.
Clickable {
    id: control

    // The texts to choose from, and if wanted their automation keys.
    property var items: []
    property var itemNames: []
    // The one that `text` shows, unless that is set by itself.
    property int currentIndex: -1
    property Item trailing
    property color backgroundColor: Theme.colors.surfaceContainerLowest
    property bool showDecoration: true
    property var textStyle: Theme.typography.bodySmall()
    property var itemTextStyle: textStyle

    signal selected(int index)

    recorded: false
    implicitWidth: 180
    implicitHeight: 36
    text: items[currentIndex] || ""
    accessibleRole: Accessible.ComboBox
    Accessible.name: text
    onTapped: menu.toggle()
    Keys.onDownPressed: menu.open()

    background: LumoButtonBackground {
        radius: 8
        color: "transparent"

        CustomDecoration {
            anchors.fill: parent
            visible: control.showDecoration
            bgColor: control.backgroundColor
            selected: menu.visible
        }
    }

    Item {
        anchors.fill: parent
        anchors.margins: 8

        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            width: end.x
            elide: Text.ElideRight
            text: control.text
            textStyle: control.textStyle
            color: control.enabled ? Theme.colors.onSurface : Theme.colors.outline
        }
        Row {
            id: end
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            data: control.trailing ? [control.trailing, chevron] : [chevron]
        }
        LumoIcon {
            id: chevron
            visible: control.enabled
            icon: "chevronDown"
            size: 18
            color: Theme.colors.outline
        }
    }

    CustomMenu {
        id: menu
        parent: control
        width: control.width + 2
        radius: Theme.menuRadius

        Repeater {
            model: menu.wasOpened ? control.items : []
            CustomMenuItemButton {
                required property int index
                required property string modelData

                objectName: control.itemNames[index] || ""
                recorded: false
                minimumHeight: control.height
                hasDivider: true
                // Below the control's own text.
                horizontalPadding: 7
                text: modelData
                textStyle: control.itemTextStyle
                onTapped: control.selected(index)
            }
        }
    }
}
