import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Larger pieces that several pages share.
Row {
    spacing: 40

    Column {
        spacing: 24
        width: 360

        TabbedPages {
            width: parent.width
            height: 120
            TabPage { text: "Transfer queue"; LumoText { padding: 12; text: "What is under way" } }
            TabPage { text: "History"; icon: "history"; LumoText { padding: 12; text: "What is done" } }
            TabPage { text: "Disabled"; enabled: false; Item {} }
        }
        TabbedPages {
            width: parent.width
            height: 80
            fillsWidth: true
            currentIndex: 1
            TabPage { text: "Identity"; Item {} }
            TabPage { text: "Network"; LumoText { padding: 12; text: "192.168.0.14" } }
        }

        Row {
            spacing: 8
            Chip { text: "Errors" }
            Chip { text: "Warnings"; selected: true }
            Chip { text: "3"; icon.name: "alertCircle" }
            Chip { objectName: "hovered"; text: "Hovered" }
        }
        Row {
            spacing: 8
            Chip { text: "anna@example.com"; removable: true }
            Chip { width: 150; text: "a.very.long.address@example.com"; removable: true }
        }
    }

    Column {
        spacing: 24
        width: 300

        Item {
            width: 200
            height: 150
            SecondaryOutlineButton {
                id: owner
                text: "Opens on hover"
                Keys.onDownPressed: panel.openByKey()
                HoverPanel {
                    id: panel
                    y: owner.height + 8
                    held: true
                    Component.onCompleted: Qt.callLater(open)
                    Column {
                        padding: 12
                        LumoText { text: "There is something new" }
                        LinkedText { parts: [{text: "Show it", id: "show"}] }
                    }
                }
            }
        }

        TreeList {
            width: parent.width
            height: 200
            selectedKey: "south"
            model: TreeModel {
                id: teams
                nodes: [
                    {key: "sales", value: "Sales", nodes: [{key: "north", value: "North"}, {key: "south", value: "South"}]},
                    {key: "lab", value: "Laboratory", nodes: [{key: "lab1", value: "Ground floor"}]},
                    {key: "office", value: "Office"}
                ]
                Component.onCompleted: setOpen("sales", true)
            }
            onChosen: key => selectedKey = key
            delegate: TreeListRow { id: row; LumoText { text: row.value } }
        }
    }
}
