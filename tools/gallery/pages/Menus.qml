import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// Menus, open and closed.
Item {
    implicitWidth: 900
    implicitHeight: 420

    component Open: CustomMenu {
        closePolicy: T.Popup.NoAutoClose
        focus: false
        Component.onCompleted: Qt.callLater(open)
    }

    Row {
        spacing: 24
        DropDownMenu { items: [{text: "Windows password", value: "windows"}, {text: "Master password", value: "master"}]; value: "master" }
        DropDownMenu { text: "Windows password"; enabled: false }
        DropDownMenu { text: "All devices"; showDecoration: false; width: 120 }
        TeamSelector { label: "Your chosen team is:"; teams: [{id: "1", name: "Support"}, {id: "2", name: "Field service"}]; selectedTeam: teams[1] }
    }

    Item {
        y: 60
        width: 180
        height: 36
        DropDownMenu {
            id: shown
            text: "Windows password"
            items: ["Windows password", "Master password", "Single sign-on"]
            Component.onCompleted: Qt.callLater(tapped)
        }
    }
    Item {
        x: 220
        y: 60
        Open {
            DropDownMenuItem { text: "All devices"; selected: true }
            DropDownMenuItem { objectName: "hovered"; text: "Online" }
            DropDownMenuItem { text: "Offline"; enabled: false }
            DropDownMenuItem { text: "By operating system"; leading: LumoIcon { icon: "monitor"; size: 14 } }
        }
    }
    Item {
        x: 440
        y: 60
        Open {
            minimumWidth: 150
            CustomMenuItemButton { minimumHeight: 39; hasDivider: true; text: "Rename"; textStyle: Theme.typography.headlineSmall(11) }
            CustomMenuItemButton { minimumHeight: 39; hasDivider: true; text: "Properties"; textStyle: Theme.typography.headlineSmall(11) }
            CustomSubmenuButton {
                id: folders
                minimumHeight: 39
                hasDivider: true
                text: "Add to favorites..."
                textStyle: Theme.typography.headlineSmall(11)
                menu.closePolicy: T.Popup.NoAutoClose
                Timer { running: true; interval: 50; onTriggered: folders.menu.open() }
                CustomMenuItemButton { text: "Workshop"; minimumHeight: 39; textStyle: Theme.typography.headlineSmall(11) }
                CustomMenuItemButton { text: "Office"; minimumHeight: 39; hasDivider: true; textStyle: Theme.typography.headlineSmall(11) }
            }
        }
    }
    Item {
        x: 220
        y: 260
        Open {
            maximumHeight: 110
            minimumWidth: 125
            Repeater {
                model: 12
                CustomMenuItemButton { required property int index; text: "Entry " + (index + 1) }
            }
        }
    }
}
