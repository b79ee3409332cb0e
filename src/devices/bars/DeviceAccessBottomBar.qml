import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme

// Below a device list: its pages, and how many devices there are.
Item {
    id: bar

    required property DevicePages pages

    implicitHeight: 40

    Loader {
        anchors.verticalCenter: parent.verticalCenter
        active: bar.pages.showPageCounter
        sourceComponent: ListPageIndicator { pages: bar.pages }
    }

    LumoText {
        objectName: "daListFooterDevices"
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        visible: DeviceAccessModel.isListed
        text: bar.pages.footerText
        textStyle: Theme.typography.bodySmall(10)
        color: Theme.colors.outline
    }
}
