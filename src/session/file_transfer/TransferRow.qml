import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session

// A transfer in one of the lists. A press selects it.
FileDetails {
    id: row

    required property int index
    required property TransferView transfers

    // As in the folders above, with the frame's right side in sight.
    width: ListView.view ? ListView.view.width - 1 : 0
    border.width: ListView.isCurrentItem && ListView.view.activeFocus ? 1 : 0
    border.color: Theme.colors.primaryContainer

    MouseArea {
        parent: row
        anchors.fill: parent
        cursorShape: Qt.PointingHandCursor
        onPressed: {
            row.ListView.view.currentIndex = row.index
            row.ListView.view.forceActiveFocus(Qt.MouseFocusReason)
        }
        onClicked: row.transfers.press(row.index)
        // The second click would let go of it.
        onDoubleClicked: {}
    }
}
