import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// Tables, cards, menus and the large busy indicator.
Column {
    spacing: 24

    Rectangle {
        width: 900
        height: 220
        color: Theme.colors.surfaceContainerLowest

        ResizableTable {
            anchors.fill: parent
            hoveredColumn: 1
            columns: [
                {title: "Name", width: 300, minWidth: 100, maxWidth: 600},
                {title: "Address", width: 200, minWidth: 80, maxWidth: 600},
                {title: "Last seen", width: 150, minWidth: 80, maxWidth: 600}
            ]
            header: LumoText {
                leftPadding: 12
                text: column.title
                textStyle: Theme.textStyles.labelSmall
            }
            model: 100
            delegate: TableRow {
                required property int index
                columns: ListView.view.columns
                width: ListView.view.width
                height: 36
                LumoText { leftPadding: 12; verticalAlignment: Text.AlignVCenter; elide: Text.ElideRight; text: "reception-" + index }
                LumoText { leftPadding: 12; verticalAlignment: Text.AlignVCenter; elide: Text.ElideRight; text: "192.168.0." + index }
                LumoText { leftPadding: 12; verticalAlignment: Text.AlignVCenter; elide: Text.ElideRight; text: "3 hours ago" }
            }
        }
    }

    Row {
        spacing: 16
        SettingsCardLayout { width: 260; height: 130; icon.name: "cogOutline"; title: "Connections"; description: "Choose how this computer is reached, and by whom." }
        SettingsCardLayout { width: 300; height: 64; icon.name: "lock"; accentColor: Theme.colorExt.purple; title: "Security"; description: "Passwords and keys" }
        LumoMorphingProgressIndicator {}
        LumoMorphingProgressIndicator { size: 96; animated: false }
        EditableLabel { width: 180; text: "Reception" }
    }

    Row {
        spacing: 24
        DropDownMenu { objectName: "open"; items: ["Windows password", "Master password", "Single sign-on"]; currentIndex: 0 }
        DropDownMenu { enabled: false; items: ["Windows password"]; currentIndex: 0 }
        TeamSelector { label: "Your chosen team is:"; teams: [{id: "1", name: "Support"}, {id: "2", name: "Field service"}]; selectedTeam: teams[1] }
        Item {
            width: 200
            height: 140
            CustomMenu {
                visible: true
                closePolicy: T.Popup.NoAutoClose
                DropDownMenuItem { text: "All devices"; isSelected: true }
                DropDownMenuItem { text: "Online" }
                DropDownMenuItem { text: "Disabled"; enabled: false }
                CustomMenuItemButton { text: "Rename"; minimumWidth: 125 }
            }
        }
    }

    DataTableLayout {
        width: 900
        columnTitles: ["User", "Address", "Since"]
        rowCount: 2
        cell: LumoText { elide: Text.ElideRight; text: ["anna", "10.0.0.7", "12 minutes"][column] }
    }
    DataTableLayout { width: 900; columnTitles: ["User", "Address", "Since"] }
}
