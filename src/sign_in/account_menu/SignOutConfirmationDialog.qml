import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

// Asks before the account is signed out.
LumoTitledAlertDialog {
    id: dialog

    objectName: "signOutConfirmationDialog"
    closePolicy: LumoTitledAlertDialog.CloseOnEscape | LumoTitledAlertDialog.CloseOnPressOutside
    contentAreaWidth: 302

    // It would mean the next account.
    Connections {
        target: SignInModel
        function onSignedOut() { dialog.close() }
    }

    LumoText {
        width: parent.width
        bottomPadding: 12
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_out_confirmation_title
        textStyle: Theme.typography.labelLarge(14)
    }
    LumoText {
        width: parent.width
        bottomPadding: 24
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_out_confirmation_subtitle
        textStyle: Theme.typography.headlineSmall()
    }

    actions: Item {
        width: dialog.contentAreaWidth
        height: 24

        SecondaryButton {
            objectName: "cancelSignOut"
            height: 24
            fontSize: 10
            text: AppLocalizations.btn_cancel
            onTapped: dialog.close()
        }
        PrimaryButton {
            objectName: "signOutButton"
            anchors.right: parent.right
            width: Math.max(116, implicitWidth)
            height: 24
            fontSize: 10
            text: AppLocalizations.btn_log_out
            trailing: LumoIcon {
                icon: "logout"
                size: 10
                color: Theme.colors.onPrimaryContainer
            }
            onTapped: {
                dialog.close()
                AccountMenu.signOut()
            }
        }
    }
}
