import QtQuick
import Ostrane.LumoTheme

// One setting in a card: what it is called, and at the end its control. A line parts it from the row above.
Item {
    id: row

    property alias label: label.text
    property real controlWidth: width / 2
    default property alias control: end.data
    readonly property bool isFirst: {
        // Hidden ones don't count.
        const rows = parent ? parent.visibleChildren : []
        return rows.length > 0 && rows[0] === row
    }

    width: parent ? parent.width : implicitWidth
    height: Math.max(52, label.implicitHeight + 20, end.childrenRect.height + 12)

    LumoRectangle {
        width: parent.width
        height: 1
        visible: !row.isFirst
        color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    }
    LumoText {
        id: label
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - row.controlWidth - 32
        wrapMode: Text.Wrap
        textStyle: Theme.typography.labelSmall(11)
    }
    Item {
        id: end
        anchors.right: parent.right
        anchors.rightMargin: 12
        anchors.verticalCenter: parent.verticalCenter
        width: row.controlWidth - 12
        height: childrenRect.height
    }
}
