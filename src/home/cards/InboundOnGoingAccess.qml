import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// How others come in while nobody is here.
Column {
    id: access

    readonly property bool isSetUp: MyDeviceDetailsModel.hasValidAuthType

    objectName: "inboundDazozevionsCardOnGoingAccess"
    spacing: 4

    AccessBadge {
        objectName: "inboundDazozevionsCard_onGoingAccessBadge"
        isOnGoing: true
    }

    Column {
        objectName: "inboundDazozevionsCard_myDeviceInfo"
        width: parent.width
        visible: access.isSetUp
        spacing: 8

        Row {
            objectName: "myDeviceInfoAuthMethodText"
            width: parent.width

            LumoText {
                id: label
                text: AppLocalizations.manage_authentication_method + ": "
            }
            LumoText {
                objectName: "myDeviceInfoAuthMethod"
                width: Math.min(implicitWidth, parent.width - label.width)
                elide: Text.ElideRight
                text: MyDeviceDetailsModel.authType
                textStyle: Theme.emphasizedTypography.bodyMedium(14)
                color: Theme.colors.onSurface
            }
        }
        Row {
            visible: MyDeviceDetailsModel.usesDevicePassword
            spacing: 8

            UnderlinedLink {
                objectName: "myDeviceResetPasswordButton"
                text: AppLocalizations.manage_reset_device_password
                onTapped: MyDeviceAccess.changePassword()
            }
            LumoCircularProgressIndicator {
                anchors.verticalCenter: parent.verticalCenter
                visible: MyDeviceAccess.isOpeningPassword
                size: 12
                strokeWidth: 2
            }
        }
    }

    Column {
        objectName: "inboundDazozevionsCard_setAuthMethod"
        width: parent.width
        visible: !access.isSetUp
        spacing: 16

        LumoText {
            objectName: "setAuthMethod_text"
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.home_inb_device_no_auth_method
        }
        LumoOutlinedButton {
            objectName: "setAuthMethod_button"
            size: LumoButtonSize.Sm
            text: AppLocalizations.home_inb_device_set_auth_method_button
            onClicked: MyDeviceAccess.setUp()
        }
    }
}
