import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Platform
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// One monitor, or all of them, to be chosen by a press.
Clickable {
    id: tile

    required property int index
    // -1 stands for all.
    required property int monitor
    readonly property var textureId: MonitorSelectModel.thumbnails[monitor]
    readonly property bool isCurrent: monitor === MonitorSelectModel.currentSelection && !MonitorSelectModel.viewModePending

    objectName: "monitorSelectGridTile" + (monitor < 0 ? "All" : monitor)
    width: 105
    height: 105
    recorded: false
    Accessible.name: name.text
    onTapped: {
        Analytics.pressUnfiltered("monitorSelectMonitor" + monitor, "", null)
        MonitorSelectModel.setSelectedMonitor(monitor)
        MonitorSelectModel.hideChooser()
    }

    background: LumoButtonBackground {
        radius: 4
        color: tile.hovered || tile.down ? Theme.blend(Theme.alpha(Theme.colors.onSurface, 0x14), Theme.colors.surfaceContainer) : Theme.colors.surfaceContainer
        border.width: tile.isCurrent ? 2 : 0
        border.color: Theme.colors.outlineVariant
    }

    Item {
        anchors.fill: parent

        Rectangle {
            id: picture
            x: (parent.width - width) / 2
            y: 14
            width: 90
            height: 48
            color: tile.textureId === undefined ? "transparent" : "black"

            Loader {
                anchors.fill: parent
                sourceComponent: tile.textureId === undefined ? waiting : live
            }
        }
        LumoText {
            id: name
            anchors.top: picture.bottom
            anchors.bottom: parent.bottom
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            elide: Text.ElideRight
            text: tile.monitor < 0 ? AppLocalizations.monitor_select_all_monitors : AppLocalizations.monitor_select_thumbnail_footer(tile.monitor + 1)
            textStyle: Theme.typography.bodySmall()
            color: Theme.colors.outline
        }
    }

    Component {
        id: live
        TextureItem { textureId: tile.textureId }
    }
    Component {
        id: waiting
        Item {
            LumoCircularProgressIndicator {
                anchors.centerIn: parent
                color: Theme.colors.primaryContainer
            }
        }
    }
}
