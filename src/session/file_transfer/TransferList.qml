import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// A table of transfers, or what is said instead while there are none.
FocusScope {
    id: table

    required property TransferView transfers
    required property string emptyText
    property alias titles: titles.titles
    property alias row: list.delegate
    readonly property alias layout: titles.layout
    // Of the row that the keyboard is at.
    readonly property alias currentIndex: list.currentIndex

    FileColumnTitles {
        id: titles
        width: parent.width
        prefix: "fileManagerFooter"
    }

    ScrollingList {
        id: list
        y: titles.height
        width: parent.width
        height: parent.height - y
        focus: true
        // The keyboard stays when the last one goes.
        activeFocusOnTab: count > 0 || activeFocus
        highlightMoveDuration: 0
        model: table.transfers
        T.ScrollBar.vertical: LUMOScrollbar {}
        Accessible.role: Accessible.Table
        Keys.onSpacePressed: table.transfers.press(currentIndex)
    }

    Row {
        anchors.centerIn: parent
        visible: table.transfers.count === 0
        spacing: 16

        LumoPicture {
            anchors.verticalCenter: parent.verticalCenter
            name: "empty"
        }
        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            text: table.emptyText
            textStyle: Theme.typography.labelSmall(9)
            color: Theme.colors.outline
        }
    }
}
