import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// Which password others have to enter.
CollapsibleDecoratedBox {
    title: AppLocalizations.my_device_access_your_device_title
    collapsed: false

    BoldHtml {
        objectName: "myDeviceAccessText"
        width: parent.width
        wrapMode: Text.Wrap
        fontSize: 12
        html: AppLocalizations.my_device_access_your_device_starting
              + (MyDeviceDetailsModel.usesDevicePassword ? AppLocalizations.my_device_access_your_device_lumo
                                                         : AppLocalizations.my_device_access_your_device_os(MyDeviceAccess.platform))
              + AppLocalizations.my_device_access_your_device_end
    }
    PrimaryButton {
        objectName: "myDeviceResetPasswordButton"
        visible: MyDeviceDetailsModel.usesDevicePassword
        isLoading: MyDeviceAccess.isOpeningPassword
        text: AppLocalizations.home_this_device_code_inbound_pwd_reset
        onTapped: MyDeviceAccess.changePassword()
    }
}
