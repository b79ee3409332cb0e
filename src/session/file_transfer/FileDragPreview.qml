import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session

// What the pointer carries from one pane to the other.
Item {
    id: preview

    readonly property FileDrag files: FileManagerModel.drag
    readonly property point place: parent ? parent.mapFromItem(null, files.position) : Qt.point(0, 0)

    x: place.x
    y: place.y
    z: 1
    visible: files.isActive
    Drag.active: files.isActive

    Connections {
        target: preview.files
        function onReleased() { preview.Drag.drop() }
    }

    Repeater {
        model: preview.files.shown
        delegate: CustomDecoration {
            id: card
            required property int index
            required property var modelData
            x: 8 + 5 * index
            y: 8 + 5 * index
            z: -index
            width: 160
            height: 30

            LumoIcon {
                id: icon
                x: 8
                anchors.verticalCenter: parent.verticalCenter
                icon: card.modelData.isDirectory ? "folder" : "file"
                size: 10
                color: Theme.colors.primaryContainer
            }
            LumoText {
                x: 26
                width: parent.width - x - 8
                height: parent.height
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideRight
                text: card.modelData.name
                textStyle: Theme.typography.headlineSmall(10)
            }
        }
    }

    // How many there are, when that can't be seen.
    Rectangle {
        x: 158
        y: 0
        z: 1
        width: Math.max(height, number.implicitWidth + 10)
        height: 18
        radius: 9
        visible: preview.files.count > 1
        color: Theme.colors.primaryContainer

        LumoText {
            id: number
            anchors.centerIn: parent
            text: preview.files.count
            textStyle: Theme.typography.labelSmall(10)
            color: Theme.colors.onPrimaryContainer
        }
    }
}
