import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Asks for the user name and password of the other computer.
Rectangle {
    id: form

    readonly property userPasswordInfo info: UserPasswordBloc.state.info

    objectName: "userPasswordAuthDialog"
    color: Theme.colors.surfaceContainerLowest
    Component.onCompleted: (info.username === "" ? username : password).focus = true

    CenteredScrollView {
        width: parent.width
        height: parent.height - buttons.height

        Column {
            width: Math.min(570, form.width)
            padding: 16
            spacing: 24

            readonly property real room: width - 32

            LumoText {
                text: AppLocalizations.sign_in_authentication
                textStyle: Theme.typography.titleSmall()
            }
            ServerIdentityPanel {
                width: parent.room
                serverName: form.info.serverName
                host: form.info.host
                catchphrase: form.info.catchphrase
                signature: form.info.signature
                content: UserPasswordBloc.state.warnUnencrypted ? unencrypted : null
            }
            BoldHtml {
                width: parent.room
                html: AppLocalizations.pre_conn_sign_in_enter_credentials_html
                fontSize: 16
            }
            UserPasswordField {
                id: username
                objectName: "userPasswordAuthUsernameField"
                width: parent.room
                typingArea: form
                visible: form.info.username !== undefined
                secret: false
                value: form.info.username ?? ""
                onEdited: text => UserPasswordBloc.changeUsername(text)
            }
            UserPasswordField {
                id: password
                objectName: "userPasswordAuthPasswordField"
                width: parent.room
                typingArea: form
                value: form.info.password
                onEdited: text => UserPasswordBloc.changePassword(text)
            }
            Item {
                id: ends

                // Otherwise one stands below the other.
                readonly property bool hasRoomForBoth: !remember.visible || !forgotten.visible || remember.implicitWidth + 16 + forgotten.width <= width

                width: parent.room
                height: hasRoomForBoth ? Math.max(remember.height, forgotten.height) : remember.height + 8 + forgotten.height

                CheckboxWithText {
                    id: remember
                    objectName: "authScreenRememberPasswordCheckbox"
                    // The room for the focus stands out, so that the box is in line with the fields.
                    x: -7
                    y: ends.hasRoomForBoth ? Math.round((parent.height - height) / 2) : 0
                    width: Math.min(implicitWidth, parent.width)
                    visible: form.info.allowRemember
                    text: AppLocalizations.pre_conn_sign_in_remember_pwd
                    value: form.info.rememberPassword
                    leavesEnterKey: true
                    Keys.onReturnPressed: UserPasswordBloc.submit()
                    Keys.onEnterPressed: UserPasswordBloc.submit()
                    onChanged: value => UserPasswordBloc.changeRememberPassword(value)
                }
                LinkedText {
                    id: forgotten
                    objectName: "userPasswordAuthForgotPasswordLink"
                    anchors.right: parent.right
                    y: ends.hasRoomForBoth ? Math.round((parent.height - height) / 2) : remember.height + 8
                    visible: !IsThirdPartyCubit.state
                    parts: [{id: "", text: AppLocalizations.pre_conn_sign_in_forgot_password}]
                    linksUnderlined: false
                    linkColor: Theme.colors.primary
                    textStyle: Theme.typography.bodySmall()
                    onActivated: PortalModel.openHelpHowToResetPassword()
                }
            }
        }
    }

    DazozevionButtonsPanel {
        id: buttons
        objectName: "userPasswordAuthButtonsPanel"
        anchors.bottom: parent.bottom
        width: parent.width
        submitText: AppLocalizations.btn_dazozev
        cancelText: AppLocalizations.btn_cancel
        onSubmitted: UserPasswordBloc.submit()
        onCancelled: UserPasswordBloc.close()
    }

    Component {
        id: unencrypted

        Item {
            implicitHeight: 16 + warning.height

            DazozevionWarningTitle {
                id: warning
                objectName: "userPasswordAuthUnencryptedWarning"
                x: 8
                y: 8
                width: parent.width - 16
                text: AppLocalizations.unencrypted_connection_warning_text
            }
        }
    }
}
