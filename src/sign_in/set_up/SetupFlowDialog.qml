import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

// Asks whether this computer may be reached, and how people prove who they are to it.
FocusScope {
    id: page

    objectName: "setUpFlowDialog"
    focus: true
    Keys.onEscapePressed: SetUpFlowBloc.close()

    Rectangle {
        anchors.fill: parent
        color: Theme.colors.surfaceContainerLowest
    }
    CenteredScrollView {
        anchors.fill: parent

        Column {
            width: page.width * 0.4
            topPadding: 24
            bottomPadding: 24

            LumoText {
                width: parent.width
                bottomPadding: 16
                wrapMode: Text.Wrap
                text: AppLocalizations.sign_in_joiner_title
                textStyle: Theme.emphasizedTypography.titleMedium(16)
            }
            Item {
                width: parent.width
                height: Math.max(label.height, allow.height) + 16
                visible: SetUpFlowBloc.isChoosable

                LumoText {
                    id: label
                    width: parent.width - allow.width - 16
                    height: Math.max(implicitHeight, allow.height)
                    verticalAlignment: Text.AlignVCenter
                    wrapMode: Text.Wrap
                    text: AppLocalizations.set_up_flow_inbound_desc
                }
                LumoSwitch {
                    id: allow
                    objectName: "setUpInboundSwitch"
                    anchors.right: parent.right
                    text: label.text
                    value: SetUpFlowBloc.allowInbound
                    onToggled: value => {
                        SetUpFlowBloc.allowInbound = value
                        // Whoever works the switch by keys may press it once more.
                        if (value && !visualFocus)
                            password.forceActiveFocus()
                    }
                }
            }
            Column {
                width: parent.width
                visible: SetUpFlowBloc.allowInbound
                spacing: 16

                LumoText {
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: AppLocalizations.sign_in_joiner_subtitle
                }
                Column {
                    width: parent.width
                    spacing: 8

                    LumoText {
                        id: helper
                        width: parent.width
                        wrapMode: Text.Wrap
                        text: AppLocalizations.sign_in_joiner_password_helper
                        textStyle: Theme.emphasizedTypography.bodyMedium(14)
                    }
                    LumoOutlinedTextField {
                        id: password
                        objectName: "setUpPasswordField"
                        width: parent.width
                        focus: true
                        hintText: AppLocalizations.sign_in_joiner_password_hint
                        errorText: SetUpFlowBloc.passwordError
                        errorMaxLines: 3
                        obscureText: !eye.shows
                        inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | Qt.ImhSensitiveData
                        suffixIcon: eye
                        Accessible.name: helper.text
                        onTextEdited: SetUpFlowBloc.passwordEdited()
                        onAccepted: SetUpFlowBloc.finishWithPassword(text)

                        LumoEyeButton {
                            id: eye
                            objectName: "setUpShowPasswordButton"
                        }
                    }
                    Clickable {
                        id: systemAccounts
                        objectName: "setUpUseSysAuthBtn"
                        anchors.horizontalCenter: parent.horizontalCenter
                        width: Math.min(implicitWidth, parent.width)
                        verticalPadding: 12
                        onTapped: confirmation.open()

                        LumoText {
                            width: systemAccounts.width
                            horizontalAlignment: Text.AlignHCenter
                            wrapMode: Text.Wrap
                            text: AppLocalizations.sign_in_joiner_platform_auth(Qt.platform.os)
                            textStyle: Theme.emphasizedTypography.bodyMedium(14)
                            color: Theme.colors.primary
                        }
                    }
                }
            }
            LumoRectangle {
                objectName: "setUpInboundOff"
                width: parent.width
                height: info.height + 24
                visible: !SetUpFlowBloc.allowInbound
                radius: 8
                color: Theme.colors.surfaceContainerLow
                border.color: Theme.colors.outlineVariant

                LumoText {
                    id: info
                    x: 12
                    y: 12
                    width: parent.width - 24
                    wrapMode: Text.Wrap
                    text: AppLocalizations.sign_in_joiner_info
                }
            }
            Item { width: 1; height: 36 }
            LumoFilledButton {
                objectName: "setUpConfirmBtn"
                size: LumoButtonSize.Sm
                isLoading: SetUpFlowBloc.isLoading
                text: AppLocalizations.sign_in_joiner_save_access
                onClicked: SetUpFlowBloc.finishWithPassword(password.text)
            }
            Item { width: 1; height: 12 }
            LumoOutlinedButton {
                objectName: "setUpCancelBtn"
                size: LumoButtonSize.Sm
                text: AppLocalizations.sign_in_joiner_skip
                onClicked: SetUpFlowBloc.close()
            }
        }
    }

    ConfirmationDialog {
        id: confirmation
        objectName: "setUpUseSysAuthDialog"
        title: AppLocalizations.sign_in_joiner_enable_sys_auth_title(Qt.platform.os)
        subtitle: AppLocalizations.sign_in_joiner_enable_sys_auth(Qt.platform.os)
        confirmText: AppLocalizations.btn_confirm
        onAccepted: SetUpFlowBloc.finishWithSystemAccounts()
    }
}
