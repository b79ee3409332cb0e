import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn
import Ostrane.Widgets

// Who is signed in, what is wrong with the account, and what can be done with it.
HoverPanel {
    id: panel

    x: parent.width - width
    y: parent.height + 12

    component Entry: Clickable {
        id: entry

        width: parent.width
        horizontalPadding: 8
        verticalPadding: 11
        eventName: text
        readonly property bool focusInside: true

        Item {
            implicitHeight: label.height
            width: entry.availableWidth

            LumoText {
                id: label
                width: parent.width - 20
                elide: Text.ElideRight
                text: entry.text
                textStyle: Theme.typography.headlineSmall()
            }
            LumoIcon {
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                icon: entry.icon.name
                size: 12
                color: Theme.colors.outline
            }
        }
    }

    Column {
        width: Math.min(420, Math.max(260, names.implicitWidth + 88))

        Item {
            width: parent.width
            height: Math.max(40, names.height) + 32

            SignedInIcon {
                id: avatar
                objectName: "signedInIcon"
                x: 16
                anchors.verticalCenter: parent.verticalCenter
                size: 40
                radius: 6
                color: Theme.colorExt.green
            }
            Column {
                id: names
                x: 72
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x - 16

                OverflowText {
                    objectName: "accountPanelEmail"
                    width: Math.min(implicitWidth, parent.width)
                    text: SignInModel.user.email
                    textStyle: Theme.typography.labelLarge(14)
                }
                OverflowText {
                    objectName: "accountPanelName"
                    width: Math.min(implicitWidth, parent.width)
                    text: SignInModel.user.name
                    textStyle: Theme.typography.headlineSmall()
                }
            }
        }
        SignedInMenuDivider { width: parent.width }
        Rectangle {
            width: parent.width
            height: issue.height + 16
            visible: AccountMenu.condition !== ""
            color: Theme.alpha(Theme.colorExt.warning, 36)

            Column {
                id: issue
                x: 8
                y: 8
                width: parent.width - 16
                spacing: 4

                LumoText {
                    objectName: "signInPopoverConditionText"
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: AccountMenu.condition
                    textStyle: Theme.typography.headlineSmall()
                }
                LumoText {
                    objectName: "signInPopoverSolutionText"
                    width: parent.width
                    visible: text !== ""
                    wrapMode: Text.Wrap
                    text: AccountMenu.solution
                    textStyle: Theme.typography.headlineSmall()
                }
                Repeater {
                    model: AccountMenu.actions
                    LinkedText {
                        required property int index
                        required property var modelData

                        objectName: "signInPopoverActions_" + index
                        width: issue.width
                        wrapMode: Text.Wrap
                        parts: [{id: modelData.target, text: modelData.text}]
                        linksUnderlined: false
                        linkColor: Theme.colors.primary
                        textStyle: Theme.typography.headlineSmall()
                        onActivated: target => AccountMenu.act(target)
                    }
                }
            }
        }
        Entry {
            objectName: "accountPanelManage"
            visible: !FeatureFlags.kelSignInEnabled
            icon.name: "exitToApp"
            text: AppLocalizations.sign_in_popover_manage_account_online
            onTapped: PortalModel.openPortal()
        }
        SignedInMenuDivider {
            width: parent.width
            visible: !FeatureFlags.kelSignInEnabled
        }
        Entry {
            objectName: "accountPanelSignOut"
            icon.name: "logout"
            text: AppLocalizations.btn_log_out
            onTapped: {
                panel.close()
                Dialogs.open("qrc:/Ostrane/SignIn/SignOutConfirmationDialog.qml")
            }
        }
    }
}
