import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Shows the current one of several values, and offers the others below itself. It changes nothing by itself: the owner
// hears which was `selected`.
Clickable {
    id: control

    // The texts to choose from.
    property var items: []
    property int currentIndex: -1
    property Item trailing
    property color backgroundColor: Theme.colors.surfaceContainerLowest
    property bool showDecoration: true
    property var textStyle: Theme.typography.bodySmall()

    signal selected(int index)

    recorded: false
    implicitWidth: 180
    implicitHeight: 36
    text: currentIndex >= 0 && currentIndex < items.length ? items[currentIndex] : ""
    Accessible.role: Accessible.ComboBox
    Accessible.name: text
    onTapped: menu.toggle()
    onTrailingChanged: if (trailing) trailing.parent = end

    background: CustomDecoration {
        visible: control.showDecoration
        bgColor: control.backgroundColor
        selected: menu.visible
        HoverHandler { cursorShape: Qt.PointingHandCursor }
    }

    Item {
        anchors.fill: parent
        anchors.margins: 8

        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - end.width - chevron.width
            elide: Text.ElideRight
            text: control.text
            textStyle: control.textStyle
            color: control.enabled ? Theme.colors.onSurface : Theme.colors.outline
        }
        Item {
            id: end
            anchors.verticalCenter: parent.verticalCenter
            x: parent.width - width - chevron.width
            width: childrenRect.width
            height: childrenRect.height
        }
        LumoIcon {
            id: chevron
            anchors.verticalCenter: parent.verticalCenter
            anchors.right: parent.right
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
        x: -1

        Repeater {
            model: menu.everOpened ? control.items : []
            CustomMenuItemButton {
                required property int index
                required property string modelData
                minimumHeight: control.height
                text: modelData
                textStyle: control.textStyle
                onTapped: control.selected(index)
            }
        }
    }
}
