import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The column beside the devices, by which they are narrowed. It leads back to all devices, and can be searched.
ResizableColumn {
    id: layout

    // Prefixes the automation keys.
    required property string page
    required property string title
    property string searchText
    property Component footer
    default property alias body: body.data

    signal searched(string text)
    // Somewhere in the column, in its coordinates.
    signal menuWanted(real x, real y)

    function goBack() {
        ShownDevices.openPage(DAExtraPages.AllDevices)
    }

    width: DaExtraSideBarViewModel.width
    minWidth: 200
    handleWidth: 8
    dividerAlignment: Qt.AlignRight
    dividerHoverColor: Theme.colors.primaryContainer
    onResized: width => DaExtraSideBarViewModel.width = width
    onDragEnded: DaExtraSideBarViewModel.setWidth()

    Rectangle {
        anchors.fill: parent
        color: Theme.colors.surfaceContainerLowest

        // What has a menu of its own stands above it.
        MouseArea {
            anchors.fill: parent
            acceptedButtons: Qt.RightButton
            onPressed: mouse => layout.menuWanted(mouse.x, mouse.y)
        }

        LumoFieldButton {
            objectName: layout.page + "SideBarPageBackButton"
            x: 12
            anchors.verticalCenter: heading.verticalCenter
            size: 16
            icon.name: "chevronLeft"
            color: Theme.colors.outline
            Accessible.ignored: true
            onClicked: layout.goBack()
        }
        Clickable {
            id: heading
            objectName: layout.page + "SideBarPageBackTextButton"
            x: 32
            y: 24
            width: Math.min(implicitWidth, parent.width - x - 20)
            eventName: "closeDaExtraPage"
            text: layout.title
            onTapped: layout.goBack()

            LumoText {
                objectName: layout.page + "SideBarPageName"
                width: parent.width
                elide: Text.ElideRight
                text: layout.title
                textStyle: Theme.typography.labelLarge(12)
            }
        }

        LUMOSearchBar {
            id: search
            objectName: layout.page + "SideBarPageSearchBar"
            x: 12
            anchors.top: heading.bottom
            anchors.topMargin: 24
            width: parent.width - 2 * x
            textStyle: Theme.typography.bodySmall(12)
            hintText: AppLocalizations.da_device_search_teams
            showClearButton: text !== ""
            onTextChanged: layout.searched(text)
            Component.onCompleted: text = layout.searchText
        }

        Item {
            id: body
            anchors {
                top: search.bottom
                topMargin: 16
                bottom: foot.top
                left: parent.left
                right: parent.right
                // The list's own edge, not the handle's.
                rightMargin: 1
            }
        }

        Loader {
            id: foot
            anchors.bottom: parent.bottom
            width: parent.width
            sourceComponent: layout.footer
        }
    }
}
