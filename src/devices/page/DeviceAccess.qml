import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// The computers that the user can connect to.
Rectangle {
    id: page

    // What stands in place of the devices.
    readonly property Component placeholder: {
        switch (DeviceAccessPageModel.placeholder) {
        case DeviceAccessPageModel.NoPlaceholder: return null
        case DeviceAccessPageModel.Empty: return empty
        default: return restricted
        }
    }
    property bool hasDrawn

    color: Theme.colors.surface

    // The page is there at once, and what the host lists anew follows.
    Connections {
        target: page.Window.window
        enabled: !page.hasDrawn
        function onFrameSwapped() {
            page.hasDrawn = true
            DeviceAccessModel.initDeviceList()
        }
    }

    DeviceListMenuBar {
        id: menuBar
        x: 24
        y: 48
        width: parent.width - 2 * x
    }

    LumoOutlinedCard {
        id: card

        anchors {
            fill: parent
            leftMargin: 24
            rightMargin: 24
            topMargin: menuBar.y + menuBar.height + 24
            bottomMargin: 48
        }
        borderRadius: 12
        horizontalPadding: 16
        verticalPadding: 8

        Item {
            anchors.fill: parent

            DeviceListSubMenuBar {
                id: subMenuBar
                width: parent.width
            }

            Item {
                id: list

                anchors {
                    fill: parent
                    topMargin: subMenuBar.height
                    bottomMargin: bottomBar.height
                }
                onWidthChanged: DeviceAccessGridViewModel.setViewSize(width, height)
                onHeightChanged: DeviceAccessGridViewModel.setViewSize(width, height)

                // Only one of them is loaded.
                Loader {
                    anchors.fill: parent
                    active: !DeviceAccessModel.isGridView
                    sourceComponent: DeviceAccessListView { placeholder: page.placeholder }
                }
                Loader {
                    anchors.fill: parent
                    active: DeviceAccessModel.isGridView && !page.placeholder
                    sourceComponent: DeviceAccessGridView {}
                }
                Loader {
                    anchors.fill: parent
                    sourceComponent: DeviceAccessModel.isGridView ? page.placeholder : null
                }
            }

            DeviceAccessBottomBar {
                id: bottomBar
                anchors.bottom: parent.bottom
                width: parent.width
                pages: DeviceAccessModel.isGridView ? DeviceAccessGridViewModel.pages : DeviceAccessListViewModel.pages
            }
        }
    }

    Component {
        id: empty
        Loader { source: "qrc:/Ostrane/Devices/EmptyListView.qml" }
    }
    Component {
        id: restricted
        Loader { source: "DeviceAccessPlaceholder.qml" }
    }
}
