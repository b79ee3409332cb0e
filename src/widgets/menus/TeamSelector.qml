import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The team that is worked for, and a menu of the others if there are any. Each team has an `id` and a `name`.
Clickable {
    id: selector

    property var teams: []
    // The one that is selected, or null.
    property var selectedTeam
    property string label
    readonly property bool offersOthers: teams.length > 1

    signal teamSelected(string id)

    implicitWidth: Math.min(parent ? parent.width : Infinity, labelText.implicitWidth + name.implicitWidth + (offersOthers ? 64 : 40))
    implicitHeight: 32
    enabled: offersOthers
    recorded: false
    text: selectedTeam ? selectedTeam.name : ""
    onTapped: menu.toggle()

    Item {
        anchors.fill: parent
        visible: !!selector.selectedTeam

        LumoText {
            id: labelText
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            text: selector.label
        }
        OverflowText {
            id: name
            x: labelText.x + labelText.width + 8
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - x - (arrow.visible ? 40 : 16))
            text: selector.text
            textStyle: Theme.typography.labelMedium(14)
            color: Theme.colors.primaryContainer
        }
        LumoIcon {
            id: arrow
            objectName: "teamSelectorDropDownButton"
            x: name.x + name.width + 8
            anchors.verticalCenter: parent.verticalCenter
            visible: selector.offersOthers
            icon: "menuDown"
            size: 16
            color: Theme.colors.outlineVariant
        }
    }

    CustomMenu {
        id: menu
        parent: selector
        rightToLeft: true

        Repeater {
            model: menu.everOpened ? selector.teams : []
            CustomMenuItemButton {
                required property var modelData
                text: modelData.name
                padding: 16
                onTapped: selector.teamSelected(modelData.id)
            }
        }
    }
}
