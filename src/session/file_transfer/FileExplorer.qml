import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// One computer's files: which computer, which folder, what is in it and what can be done there.
FocusScope {
    id: explorer

    required property FileView view

    width: 305
    implicitHeight: column.height

    Column {
        id: column
        width: parent.width
        spacing: 16

        FileTransferDeviceDetails {
            width: parent.width
            deviceName: explorer.view.machineName
            isLocal: explorer.view.isLocal
        }

        Rectangle {
            width: parent.width
            height: 28
            radius: 4
            color: Theme.colors.surfaceContainer

            // The wheel and a finger move a path that is longer than this.
            ScrollArea {
                anchors.fill: parent
                anchors.margins: 4
                contentWidth: path.implicitWidth
                contentHeight: height
                flickableDirection: Flickable.HorizontalFlick

                LumoText {
                    id: path
                    objectName: explorer.objectName + "Path"
                    height: parent.height
                    verticalAlignment: Text.AlignVCenter
                    text: explorer.view.currentPathForDisplay
                    textStyle: Theme.typography.headlineSmall(10)
                    color: Theme.colors.outline
                }
            }
        }

        CustomDecoration {
            width: parent.width
            height: 230

            FileExplorerFiles {
                x: 4
                y: 4
                width: parent.width - 8
                height: divider.y - y
                view: explorer.view
                prefix: explorer.objectName
                focus: true
            }
            SignedInMenuDivider {
                id: divider
                x: 4
                y: actions.y - height
                width: parent.width - 8
            }
            FileExplorerActionButtons {
                id: actions
                x: 4
                y: parent.height - height - 4
                width: parent.width - 8
                view: explorer.view
                prefix: explorer.objectName
            }
        }
    }

    DeleteQuestion { view: explorer.view }
}
