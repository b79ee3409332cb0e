import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice

// Shown while this computer's server starts or stops, and while its settings are on their way.
LumoOutlinedCard {
    borderRadius: 12

    contentItem: Item {
        Column {
            anchors.centerIn: parent
            spacing: 16

            LumoPicture {
                anchors.horizontalCenter: parent.horizontalCenter
                name: "loom_logo_no_bg"
                pictureWidth: 55
            }
            LumoText {
                objectName: "myDeviceLoadingText"
                anchors.horizontalCenter: parent.horizontalCenter
                text: MyDeviceModel.isStarting ? AppLocalizations.my_device_turning_on
                    : MyDeviceModel.isStopping ? AppLocalizations.my_device_turning_off : ""
                textStyle: Theme.typography.labelSmall(11)
                color: Theme.colors.outline
            }
        }
    }
}
