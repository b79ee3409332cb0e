import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// How the way to a computer is guarded, and what tells that it is the right one.
Item {
    id: page

    required property SettingsCubit settings
    readonly property deviceData device: ConnDeviceService.device

    LumoCircularProgressIndicator {
        anchors.centerIn: parent
        visible: !ConnDeviceService.hasDevice
    }

    VerticalScrollView {
        width: parent.width
        height: forget.y - 8
        visible: ConnDeviceService.hasDevice
        spacing: 12

        DeviceSettingsCard {
            DeviceSettingsRow {
                label: "Encryption"
                controlWidth: width - 100

                SettingsDropDown {
                    width: parent.width
                    settings: page.settings
                    paramName: "Encryption"
                    label: "Encryption"
                    decorated: false
                    textStyle: Theme.typography.headlineSmall()
                }
            }
        }
        SettingsCheckbox {
            width: parent.width
            settings: page.settings
            paramName: "AuthCertificate"
            text: AppLocalizations.device_security_auth_using_cert
            analyticsName: "authUsingCertificate"
            checkedValue: "<auto>"
            uncheckedValue: ""
            fontSize: 12
            boxScale: 0.8
        }
        Column {
            width: parent.width
            spacing: 8

            component Info: Row {
                id: info

                property string label
                property string value

                x: 12
                width: parent.width - 24
                visible: value !== ""

                LumoText {
                    width: parent.width / 3
                    rightPadding: 8
                    wrapMode: Text.Wrap
                    text: info.label
                    textStyle: Theme.typography.labelSmall(11)
                }
                LumoText {
                    width: parent.width * 2 / 3
                    wrapMode: Text.Wrap
                    text: info.value
                    textStyle: Theme.typography.headlineSmall()
                }
            }
            Info {
                label: AppLocalizations.my_device_details_catchphrase
                value: page.device.catchphrase
            }
            Info {
                label: AppLocalizations.security_signature
                value: page.device.signature
            }
            Info {
                label: AppLocalizations.pre_conn_sign_in_username
                value: page.device.username
            }
        }
    }

    AlternativeButton {
        id: forget
        objectName: "forgetSensitiveData"
        anchors.right: parent.right
        y: visible ? parent.height - height : parent.height
        visible: ConnDeviceService.hasDevice && !page.device.isCurrentSession
        text: AppLocalizations.device_security_forget_sensitive_data
        onTapped: ConnDeviceService.forgetSensitiveData()
    }
}
