import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// This computer as others reach it: who is connected now, what they need to know, and the switch that keeps them out.
PageContent {
    id: page

    objectName: "myDevicePage"

    header: Item {
        width: page.bodyWidth
        height: Math.max(title.height, 32)

        LumoText {
            id: title
            objectName: "myDevicePageTitleText"
            anchors.verticalCenter: parent.verticalCenter
            text: AppLocalizations.my_device_title
            textStyle: Theme.emphasizedTypography.headlineSmall(24)
        }
        Row {
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            visible: MyDeviceModel.isOn
            spacing: 8

            LumoText {
                anchors.verticalCenter: parent.verticalCenter
                text: AppLocalizations.my_device_enabled
                textStyle: Theme.typography.headlineSmall()
            }
            CustomSwitch {
                objectName: "myDeviceSwitch"
                anchors.verticalCenter: parent.verticalCenter
                text: AppLocalizations.my_device_turn_device_off_tooltip
                tooltip: text
                value: MyDeviceModel.isOn
                onToggled: MyDeviceModel.toggleMyDevice()
            }
        }
    }

    Loader {
        width: parent.width
        height: parent.height
        source: MyDeviceModel.isBusy ? "MyDeviceLoadingScreen.qml" : MyDeviceModel.isOn ? "MyDeviceDetailsPage.qml" : "MyDeviceOff.qml"
    }
}
