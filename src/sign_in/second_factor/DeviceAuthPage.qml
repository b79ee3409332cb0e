import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn

// A link in an e-mail has to be clicked. The host tells when that is done.
SignInCard {
    objectName: "signInEmailPwdOverlayDeviceAuthPage"
    spacing: 24

    Item {
        width: parent.width
        height: picture.height + 24

        LumoPicture {
            id: picture
            objectName: "signInDeviceAuthPageAsset"
            anchors.centerIn: parent
            name: "verify_device"
            pictureHeight: 220
        }
    }
    LumoText {
        objectName: "signInDeviceAuthPageTitle"
        width: parent.width
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_page_title_verify
        textStyle: Theme.emphasizedTypography.titleLarge(22)
    }
    LumoText {
        objectName: "signInDeviceAuthPageSubTitle"
        width: parent.width
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_device_auth
    }
}
