import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Asks the user to sign in to the account without which this computer can't be reached.
Rectangle {
    objectName: "allowDazozevionNotSignedInPrompt"
    color: Theme.colors.surfaceContainerLowest

    Column {
        anchors.centerIn: parent
        width: 300

        WarningBanner {
            width: parent.width
            fontSize: 16
            text: AppLocalizations.allow_connection_not_signed_in
        }
        Item { width: 1; height: 24 }
        LumoText {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            text: AllowDazozevionErrorBloc.state === AllowDazozevionErrorState.NotSignedInKel
                  ? AppLocalizations.allow_connection_kel_require_sign_in : AppLocalizations.allow_connection_cloud_require_sign_in
            textStyle: Theme.typography.bodyMedium(14)
        }
        Item { width: 1; height: 32 }
        Item {
            width: parent.width
            height: 32

            SecondaryOutlineButton {
                objectName: "allowDazozevionNotSignedInPromptCloseButton"
                text: AppLocalizations.btn_close
                textStyle: Theme.typography.labelLarge(14)
                onTapped: AllowDazozevionErrorBloc.close()
            }
            PrimaryButton {
                objectName: "allowDazozevionNotSignedInPromptSignInButton"
                anchors.right: parent.right
                horizontalPadding: 32
                text: AppLocalizations.btn_sign_in
                onTapped: AllowDazozevionErrorBloc.startAbSignIn()
            }
        }
    }
}
