import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Settings
import Ostrane.Widgets

// Sets a password of this computer's own, over the whole window.
Rectangle {
    id: view

    // The host's number of the user, or the user by key. Without either one people choose.
    property alias index: form.index
    property alias person: form.person
    property bool choosesPerson
    readonly property var people: form.people
    readonly property bool isServerOn: MyDeviceModel.isOn

    signal finished(bool isSet)

    color: Theme.colors.surface
    onIsServerOnChanged: if (!isServerOn) finished(false)

    DevicePasswordForm {
        id: form
        source: InboundUsersAndPermsModel
        onDone: view.finished(true)
    }

    CenteredScrollView {
        anchors.fill: parent

        Column {
            objectName: "lumoAuthPasswordDialogBody"
            width: Math.max(280, view.width * 0.4)
            topPadding: 24
            bottomPadding: 24
            spacing: 24

            Column {
                objectName: "lumoAuthPasswordFormHeader"
                width: parent.width
                spacing: 16

                LumoText {
                    objectName: "lumoAuthPasswordFormTitle"
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: AppLocalizations.reset_lumo_pwd_title
                    textStyle: Theme.emphasizedTypography.titleMedium(16)
                }
                LumoText {
                    objectName: "lumoAuthPasswordFormDescription"
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: AppLocalizations.reset_lumo_pwd_desc
                }
                LumoText {
                    objectName: "lumoAuthPasswordPerson"
                    width: parent.width
                    visible: !chooser.visible
                    wrapMode: Text.Wrap
                    // Its place is there before the host has told who it is.
                    text: form.personName || " "
                    textStyle: Theme.emphasizedTypography.bodyMedium(14)
                }
            }
            Column {
                id: chooser
                objectName: "lumoAuthUserChooser"
                width: parent.width
                visible: view.choosesPerson && view.people.length > 1
                spacing: 12

                LumoText {
                    objectName: "lumoAuthUserChooserLabel"
                    text: AppLocalizations.reset_lumo_pwd_choose_user
                }
                DropDownMenu {
                    objectName: "authDialogChooseUserDropDown"
                    Accessible.name: AppLocalizations.reset_lumo_pwd_choose_user
                    width: parent.width
                    items: view.people
                    value: form.person
                    text: view.people.find(each => each.value === form.person)?.text ?? ""
                    onSelected: (index, value) => form.person = value
                }
            }
            DevicePasswordFields {
                objectName: "lumoAuthPasswordTextfields"
                form: form
                passwordLabel: view.choosesPerson ? AppLocalizations.new_lumo_device_password : AppLocalizations.sign_in_password
                repeatLabel: view.choosesPerson ? AppLocalizations.confirm_new_lumo_device_password
                                                : AppLocalizations.inbound_settings_passwd_label_repeat
                onSubmitted: form.send()
            }
            Column {
                objectName: "lumoAuthActions"
                width: parent.width
                spacing: 16

                LumoFilledButton {
                    objectName: "resetAuthDialogConfirmButton"
                    width: parent.width
                    size: LumoButtonSize.Sm
                    isLoading: form.isWaiting
                    text: AppLocalizations.reset_lumo_pwd_confirm_btn
                    onClicked: form.send()
                }
                LumoOutlinedButton {
                    objectName: "resetAuthDialogCancelButton"
                    width: parent.width
                    size: LumoButtonSize.Sm
                    text: AppLocalizations.btn_cancel
                    onClicked: view.finished(false)
                }
                LumoText {
                    objectName: "resetAuthDialogPasswordStyleText"
                    width: parent.width
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                    visible: form.error === ""
                    text: AppLocalizations.sign_in_joiner_password_length_error(DevicePasswordForm.ShortestPassword)
                    textStyle: Theme.typography.bodySmall(12)
                    color: Theme.colors.outline
                }
            }
        }
    }
}
