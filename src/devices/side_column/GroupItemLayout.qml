import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A team, a group or a folder. One within another has an arrow before its name, the others their letter.
TreeListRow {
    id: row

    readonly property bool isAll: value.id === ""
    readonly property string name: isAll ? AppLocalizations.side_bar_all_devices : value.name
    // Stands before the picture.
    property Component leading
    // Stands in place of the name.
    property Component editor

    objectName: "groupItem_" + value.id
    implicitHeight: Math.max(36, implicitContentHeight + 12)
    indentation: 16
    eventName: "scopeItem"
    text: name

    Item {
        // Without its editor, it's as high as before.
        implicitHeight: row.editor ? Math.max(20, field.height) : 20
        width: parent.width

        Loader {
            id: lead
            height: 20
            sourceComponent: row.leading
        }
        Loader {
            id: picture
            x: lead.width
            width: 20
            height: 20
            sourceComponent: row.isAll || row.value.isInside ? glyph : initial
        }
        OverflowText {
            objectName: row.objectName + "_name"
            x: picture.x + picture.width + 8
            width: parent.width - x - (row.value.hasWarning ? 20 : 0)
            height: 20
            visible: !row.editor
            verticalAlignment: Text.AlignVCenter
            text: row.name
            textStyle: Theme.typography.labelSmall(12)
            color: row.selected ? Theme.colors.primary : Theme.colors.onSurface
        }
        Loader {
            id: field
            x: picture.x + picture.width + 8
            width: parent.width - x
            sourceComponent: row.editor
            // Without its field it would keep the keyboard where nobody sees it.
            onItemChanged: if (!item) focus = false
        }
        LumoIcon {
            anchors.right: parent.right
            y: 3
            visible: row.value.hasWarning
            icon: "alertCircle"
            size: 14
            color: Theme.colorExt.yellow
        }
    }

    Component {
        id: glyph
        Item {
            LumoIcon {
                anchors.centerIn: parent
                icon: row.isAll ? "devices" : "arrowRightBottom"
                size: 16
                color: Theme.colors.outline
            }
        }
    }
    Component {
        id: initial
        CustomDecoration {
            radius: 4
            LumoText {
                objectName: row.objectName + "_nameIcon"
                anchors.centerIn: parent
                text: row.editor ? "" : row.value.letter
                textStyle: Theme.typography.labelSmall(12)
                color: Theme.colors.primary
            }
        }
    }
}
