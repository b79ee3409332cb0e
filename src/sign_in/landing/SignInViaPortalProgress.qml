import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

// People sign in in their browser. Before long there is a way on without it.
SignInProgressPage {
    id: page

    title: AppLocalizations.sign_in_portal_continue_in_browser
    cancellable: true
    onCancelled: PortalSignIn.cancel()

    Timer {
        id: hesitation
        interval: 2000
        running: !SignInModel.isSignUp
        onTriggered: redirect.visible = true
    }

    // Its place is kept from the start, so that Cancel doesn't move away from people who are about to press it.
    Item {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: !SignInModel.isSignUp
        width: redirect.width
        height: redirect.height

        Rectangle {
            id: redirect
            visible: false
            width: sentence.width + 52
            height: sentence.height + 28
            radius: 4
            color: Theme.colors.surfaceContainerLow

            Row {
                id: sentence
                objectName: "SignInViaPortalProgressRedirect"
                anchors.centerIn: parent
                spacing: 4

                LumoText {
                    anchors.verticalCenter: parent.verticalCenter
                    text: AppLocalizations.sign_in_portal_browser_not_opened
                    textStyle: Theme.typography.labelLarge(14)
                    color: Theme.colors.onSurfaceVariant
                }
                Clickable {
                    id: link
                    objectName: "SignInViaPortalProgressRedirectBtn"
                    anchors.verticalCenter: parent.verticalCenter
                    accessibleRole: Accessible.Link
                    eventName: "SignInViaPortalProgressRedirect"
                    text: AppLocalizations.btn_sign_in_here_instead
                    onTapped: PortalSignIn.signInHereInstead()

                    LumoText {
                        text: link.text
                        textStyle: Theme.typography.labelLarge(14)
                        color: Theme.colors.primary
                    }
                }
            }
        }
    }
}
