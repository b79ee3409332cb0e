import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice

// Nobody can connect to this computer, which can be changed here.
LumoOutlinedCard {
    borderRadius: 12

    contentItem: Item {
        implicitHeight: column.height

        Column {
            id: column

            anchors.centerIn: parent
            width: parent.width
            spacing: 26

            LumoPicture {
                anchors.horizontalCenter: parent.horizontalCenter
                name: "server_locked"
                pictureWidth: 141
            }
            LumoFilledButton {
                objectName: "myDeviceOffButton"
                anchors.horizontalCenter: parent.horizontalCenter
                width: Math.min(implicitWidth, parent.width)
                size: LumoButtonSize.Sm
                horizontalPadding: 26
                text: AppLocalizations.code_dazozev_turn_on_my_device_accept
                onClicked: MyDeviceModel.toggleMyDevice()
            }
        }
    }
}
