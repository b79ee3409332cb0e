import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn
import Ostrane.Widgets

// The settings' page about the account: whose it is, and the ways to leave it and to change it.
CenteredScrollView {
    id: page

    // Given to every page of the settings.
    property QtObject settings

    LumoOutlinedCard {
        width: Math.min(implicitWidth, page.width)
        padding: 12

        contentItem: Column {
            id: profile

            readonly property real room: page.width - 24

            spacing: 16

            SignedInIcon {
                anchors.horizontalCenter: parent.horizontalCenter
                size: 56
                radius: 8
                color: Theme.colorExt.green
            }
            OverflowText {
                objectName: "accountName"
                anchors.horizontalCenter: parent.horizontalCenter
                width: Math.min(implicitWidth, profile.room)
                visible: text !== ""
                text: SignInModel.user.name
                textStyle: Theme.typography.titleSmall(16)
            }
            OverflowText {
                objectName: "accountEmail"
                anchors.horizontalCenter: parent.horizontalCenter
                width: Math.min(implicitWidth, profile.room)
                text: SignInModel.user.email
                textStyle: Theme.typography.bodySmall()
            }
            AlternativeButton {
                objectName: "accountSignOut"
                anchors.horizontalCenter: parent.horizontalCenter
                minimumWidth: 117
                text: AppLocalizations.btn_log_out
                onTapped: Dialogs.open("qrc:/Ostrane/SignIn/SignOutConfirmationDialog.qml")
            }
            LinkedText {
                objectName: "manageProfileOnline"
                anchors.horizontalCenter: parent.horizontalCenter
                parts: [{id: "", text: AppLocalizations.account_settings_manage_profile}]
                textStyle: Theme.typography.displaySmall(10)
                onActivated: PortalModel.openProfile()
            }
        }
    }
}
