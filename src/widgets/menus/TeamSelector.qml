import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The team that is worked for, and a menu of all if there are others. Each team has an `id` and a `name`.
Clickable {
    id: selector

    property var teams: []
    // The one that is selected, or null.
    property var selectedTeam: null
    property string label
    readonly property bool offersOthers: teams.length > 1

    signal teamSelected(string id)

    implicitWidth: 16 + labelText.implicitWidth + 8 + name.implicitWidth + (offersOthers ? 8 + arrow.width : 0) + 16
    implicitHeight: 32
    enabled: offersOthers
    recorded: false
    Accessible.name: label + " " + name.text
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
            anchors.baseline: labelText.baseline
            width: Math.min(implicitWidth, parent.width - x - (selector.offersOthers ? 8 + arrow.width : 0) - 16)
            text: selector.selectedTeam ? selector.selectedTeam.name : ""
            textStyle: Theme.typography.labelMedium(14)
            color: Theme.colors.primary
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

    FontMetrics {
        id: metrics
        font: Theme.typography.headlineSmall().font
    }

    CustomMenu {
        id: menu
        parent: selector
        rightToLeft: true

        MenuList {
            id: entries
            menu: menu
            entryHeight: 48
            implicitWidth: 33 + selector.teams.reduce((widest, team) => Math.max(widest, metrics.advanceWidth(team.name)), 0)
            model: menu.wasOpened ? selector.teams : []
            delegate: CustomMenuItemButton {
                required property int index
                required property var modelData

                width: entries.width
                minimumHeight: entries.entryHeight
                recorded: false
                text: modelData.name
                horizontalPadding: 16
                onTapped: selector.teamSelected(modelData.id)
            }
        }
    }
}
