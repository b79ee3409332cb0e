import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A frame for dialogs with content and buttons of their own. What has no room between the title and the buttons scrolls.
AlertFrame {
    id: dialog

    property real contentAreaWidth: 300
    default property alias content: body.content
    property alias actions: row.data
    property real actionsPadding: 24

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
        visible: row.children.length > 0
        implicitWidth: row.width + 2 * dialog.actionsPadding
        implicitHeight: visible ? row.height + dialog.actionsPadding : 0

        Row {
            id: row
            x: parent.width - width - dialog.actionsPadding
            spacing: 8
        }
    }
}
