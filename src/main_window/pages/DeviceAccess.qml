import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.MainWindow
import Ostrane.Widgets

// The computers that the user can connect to.
PageContent {
    id: page

    readonly property bool isRestricted: DeviceAccessPageModel.placeholder === DeviceAccessPageModel.TwoStepVerification
                                         || DeviceAccessPageModel.placeholder === DeviceAccessPageModel.AccessDenied

    property bool hasDrawn

    horizontalPadding: 24
    verticalPadding: 48

    // The page is there at once, and what the host lists anew follows.
    Connections {
        target: page.Window.window
        enabled: !page.hasDrawn
        function onFrameSwapped() {
            page.hasDrawn = true
            DeviceAccessModel.initDeviceList()
        }
    }

    Column {
        id: menuBar
        width: parent.width
    }

    LumoOutlinedCard {
        id: card

        anchors {
            fill: parent
            topMargin: menuBar.height > 0 ? menuBar.height + 24 : 0
        }
        borderRadius: 12
        horizontalPadding: 16
        verticalPadding: 8

        Item {
            anchors.fill: parent

            Column {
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

                Loader {
                    anchors.fill: parent
                    active: page.isRestricted
                    sourceComponent: DeviceAccessPlaceholder {}
                }
            }

            Item {
                id: bottomBar

                anchors.bottom: parent.bottom
                width: parent.width
                height: 40
            }
        }
    }
}
