import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// Asks with whose rights the remote computer is to be administered.
AlertFrame {
    id: dialog

    readonly property Item firstToFill: ElevationModel.userName === "" ? userName : password

    function begin() {
        const first = ElevationModel.useCredentials ? firstToFill : elevate
        first.focus = true
    }

    objectName: "elevationDialogKey"
    visible: ElevationModel.isShown
    padding: 12
    titlePadding: 12
    titleBottomPadding: 4
    productSpacing: 6
    productStyle: Theme.dialog.titleStyle
    onOpened: begin()

    background: LumoDialogBackground {
        radius: 4
        color: Theme.colors.surface
    }

    contentItem: DialogBody {
        implicitWidth: 400
        Keys.onEscapePressed: event => event.isAutoRepeat || ElevationModel.cancel()

        LumoText {
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.elevation_title
            textStyle: Theme.typography.labelLarge(16)
        }
        Item { width: 1; height: 12 }
        LumoText {
            width: parent.width
            wrapMode: Text.Wrap
            text: ElevationModel.reboots ? AppLocalizations.elevation_message_reboot : AppLocalizations.elevation_message
            textStyle: Theme.typography.labelMedium(12)
        }
        Item { width: 1; height: 16 }
        Repeater {
            model: [AppLocalizations.elevation_option_without_cred, AppLocalizations.elevation_option_with_cred]
            delegate: LumoRadioListTile {
                required property int index
                required property string modelData

                objectName: index === 0 ? "elevationPromptUserOption" : "elevationCredentialsOption"
                text: modelData
                labelStyle: Theme.typography.labelMedium(12)
                radioScale: 0.75
                dense: true
                value: index === 1
                groupValue: ElevationModel.useCredentials
                onChosen: {
                    ElevationModel.useCredentials = value
                    dialog.begin()
                }
            }
        }
        Item { width: 1; height: 12 }
        InputTextField {
            id: userName
            objectName: "elevationUserName"
            width: parent.width
            boxHeight: 40
            radius: 8
            fillColor: "transparent"
            typingArea: dialog.contentItem
            enabled: ElevationModel.useCredentials
            opacity: enabled ? 1 : 0.5
            labelText: AppLocalizations.pre_conn_sign_in_username
            value: ElevationModel.userName
            onEdited: text => ElevationModel.userName = text
            onSubmitted: ElevationModel.elevate()
        }
        Item { width: 1; height: 16 }
        // Without an eye: the password may be one that somebody else has typed for an earlier question.
        InputTextField {
            id: password
            objectName: "elevationPassword"
            width: parent.width
            boxHeight: 40
            radius: 8
            fillColor: "transparent"
            typingArea: dialog.contentItem
            enabled: ElevationModel.useCredentials
            opacity: enabled ? 1 : 0.5
            obscureText: true
            input.inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | Qt.ImhSensitiveData
            labelText: AppLocalizations.sign_in_password
            value: ElevationModel.password
            onEdited: text => ElevationModel.password = text
            onSubmitted: ElevationModel.elevate()
        }
    }

    footer: Item {
        implicitHeight: elevate.height + 24
        Keys.onEscapePressed: event => event.isAutoRepeat || ElevationModel.cancel()

        AlternativeButton {
            objectName: "elevationCancelButton"
            x: 12
            y: 12
            text: AppLocalizations.btn_cancel
            onTapped: ElevationModel.cancel()
        }
        PrimaryButton {
            id: elevate
            objectName: "elevationConfirmButton"
            x: parent.width - width - 12
            y: 12
            enabled: ElevationModel.canElevate
            text: ElevationModel.reboots ? AppLocalizations.elevate_and_reboot : AppLocalizations.btn_elevate
            onTapped: ElevationModel.elevate()
        }
    }
}
