import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A frame for dialogs with content and buttons of their own. What has no room between the title and the buttons scrolls.
AlertFrame {
    id: dialog

    property real contentAreaWidth: 300
    default property alias content: body.content
    property alias actions: row.data
    // What people have to do before they press one of them. It never scrolls out of sight.
    property alias condition: conditions.data
    property real actionsPadding: 24
    // The first button at the left end, the last at the right one.
    property bool actionsAtEnds

    productStyle: Theme.typography.bodySmall(10)
    topPadding: 0
    leftPadding: 24
    rightPadding: 24
    bottomPadding: 24

    contentItem: DialogBody {
        id: body
        implicitWidth: dialog.contentAreaWidth
    }

    footer: Item {
        id: foot

        readonly property real buttonsWidth: {
            let sum = 0
            for (let i = 0; i < row.children.length; ++i)
                sum += row.children[i].width
            return sum
        }
        readonly property int gaps: row.children.length - 1

        visible: row.children.length > 0
        implicitWidth: buttonsWidth + 8 * gaps + 2 * dialog.actionsPadding
        implicitHeight: visible ? row.y + row.height + dialog.actionsPadding : 0

        Column {
            id: conditions
            x: dialog.leftPadding
            width: parent.width - dialog.leftPadding - dialog.rightPadding
        }
        Row {
            id: row
            y: conditions.height
            x: parent.width - width - dialog.actionsPadding
            spacing: dialog.actionsAtEnds ? Math.max(8, (foot.width - 2 * dialog.actionsPadding - foot.buttonsWidth) / Math.max(1, foot.gaps)) : 8
        }
    }
}
