import QtQuick
import Ostrane.LumoTheme

// Content whose width people change by its right edge. At a limit the edge waits for the pointer to come back.
Item {
    id: column

    // As the owner wants it. It doesn't hear of that from `resized`.
    property real wantedWidth
    property real minimumWidth
    property real maximumWidth: Infinity
    property bool showDivider: true
    property int dividerAlignment: Qt.AlignHCenter
    property real handleWidth: 16
    property color dividerColor: Theme.dividerColor
    property color dividerHoverColor: dividerColor
    default property alias content: content.data

    signal resized(real width)
    signal dragEnded()

    function keepWithinLimits() {
        const kept = Math.max(minimumWidth, Math.min(maximumWidth, width))
        width = kept
        resized(kept)
    }

    implicitHeight: content.childrenRect.height
    onWantedWidthChanged: width = wantedWidth
    onMinimumWidthChanged: if (handle.ready) keepWithinLimits()
    onMaximumWidthChanged: if (handle.ready) keepWithinLimits()

    Item {
        id: content
        anchors.fill: parent
        clip: true
    }

    MouseArea {
        id: handle

        property bool ready
        property real grip

        anchors.right: parent.right
        width: column.handleWidth
        height: parent.height
        hoverEnabled: true
        preventStealing: true
        cursorShape: Qt.SplitHCursor
        Component.onCompleted: ready = true
        onPressed: mouse => grip = column.width - mapToItem(column, mouse.x, 0).x
        onPositionChanged: mouse => {
            if (!pressed)
                return
            const wanted = Math.max(column.minimumWidth, Math.min(column.maximumWidth, mapToItem(column, mouse.x, 0).x + grip))
            if (wanted === column.width)
                return
            column.width = wanted
            column.resized(wanted)
        }
        onReleased: column.dragEnded()
        onCanceled: column.dragEnded()

        Rectangle {
            x: column.dividerAlignment & Qt.AlignRight ? parent.width - 1 : column.dividerAlignment & Qt.AlignLeft ? 0 : Math.floor((parent.width - 1) / 2)
            width: 1
            height: parent.height
            visible: column.showDivider
            color: handle.containsMouse || handle.pressed ? column.dividerHoverColor : column.dividerColor
        }
    }
}
