import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The remote computer's monitors to choose from, each as it looks now.
LumoDialog {
    objectName: "monitorSelectDialogKey"
    visible: MonitorSelectModel.isChooserShown
    implicitWidth: Math.min(400, parent.width)
    implicitHeight: Math.min(220, parent.height)
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutside
    horizontalPadding: 16
    verticalPadding: 12
    onClosed: MonitorSelectModel.hideChooser()

    background: Rectangle {
        radius: 4
        color: Theme.colors.surfaceContainerLowest
    }

    contentItem: Item {
        LumoText {
            id: help
            y: 4
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: AppLocalizations.monitor_select_keyboard_shortcut_text("CTRL + TAB")
            textStyle: Theme.typography.labelSmall(10)
            color: Theme.colors.outline
        }
        Clickable {
            objectName: "monitorSelectCloseButton"
            x: parent.width - width + 8
            y: -6
            width: 32
            height: 32
            recorded: false
            tooltip: AppLocalizations.btn_close
            onTapped: MonitorSelectModel.hideChooser()

            LumoIcon {
                anchors.centerIn: parent
                icon: "close"
                size: 16
                color: Theme.colors.onSurface
            }
        }

        ScrollArea {
            id: area
            anchors.top: help.bottom
            anchors.topMargin: 14
            anchors.horizontalCenter: parent.horizontalCenter
            width: parent.width >= 355 ? 355 : parent.width >= 230 ? 230 : 105
            height: 106
            contentWidth: width
            contentHeight: grid.height
            T.ScrollBar.vertical: LUMOScrollbar {
                parent: area.parent
                x: area.x + area.width + 2
                y: area.y
                height: area.height
            }

            Grid {
                id: grid
                columns: (area.width + 20) / 125
                rowSpacing: 16
                columnSpacing: 20

                Repeater {
                    model: MonitorSelectModel.numberOfMonitors + 1
                    delegate: MonitorSelectTile { monitor: index < MonitorSelectModel.numberOfMonitors ? index : -1 }
                }
            }
        }
        Row {
            anchors.bottom: parent.bottom
            anchors.horizontalCenter: parent.horizontalCenter

            MonitorSelectViewSegment {
                objectName: "monitorSelectViewTogglesingle"
                eventName: "singleMonitorSelect"
                text: AppLocalizations.monitor_select_single_view
                icon.name: "monitor"
            }
            MonitorSelectViewSegment {
                objectName: "monitorSelectViewTogglemultiView"
                eventName: "multiViewMonitorSelect"
                text: AppLocalizations.monitor_select_multi_view
                icon.name: "monitorMultiple"
                isMultiView: true
            }
        }
    }
}
