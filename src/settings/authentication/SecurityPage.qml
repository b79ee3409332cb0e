import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// How connections to this computer are encrypted, and how people who connect prove who they are.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings
    readonly property var methods: InboundAuthModel.items
    // One that the host doesn't offer has no name.
    readonly property var method: methods.find(item => item.value === authentication.value)

    Component.onDestruction: AuthMethodChoice.leave()

    Column {
        objectName: "securityEncryptionAuthSliver"
        width: Math.min(parent.width, description.implicitWidth)
        spacing: 16

        LumoText {
            objectName: "encryptionSectionLabel"
            visible: encryption.visible
            text: "Encryption"
            textStyle: Theme.typography.labelMedium(14)
        }
        SettingsDropDown {
            id: encryption
            objectName: "encryptionSectionDropDown"
            width: parent.width
            settings: page.settings
            paramName: "Encryption"
            label: "Encryption"
            // That is for whoever connects.
            items: allowedItems.filter(item => item.value !== "Server")
        }
        LumoText {
            objectName: "authSectionLabel"
            topPadding: 16
            text: AppLocalizations.authentication_method
            textStyle: Theme.typography.labelMedium(14)
        }
        LumoText {
            id: description
            objectName: "authSectionDescription"
            width: parent.width
            visible: !refusal.visible
            wrapMode: Text.Wrap
            text: AppLocalizations.inbound_auth_heading_desc
            textStyle: Theme.typography.bodySmall(12)
        }
        // Below the menu it would be out of sight in a small window.
        LumoText {
            id: refusal
            objectName: "authMethodRefusal"
            width: parent.width
            visible: text !== ""
            wrapMode: Text.Wrap
            text: AuthMethodChoice.refusal
            textStyle: Theme.typography.bodySmall(12)
            color: Theme.colors.error
        }
        SettingsDropDown {
            id: authentication
            objectName: "authSectionDropDown"
            width: parent.width
            settings: page.settings
            paramName: "Authentication"
            label: AppLocalizations.authentication_method
            items: page.methods
            text: page.method?.text ?? (authentication.value === "" ? AppLocalizations.manage_disable_on_going_access : "")
            description: page.method?.description ?? ""
            choose: value => AuthMethodChoice.choose(authentication.value, value)
        }
        InfoRegion {
            objectName: "authSectionInfoRegion"
            title: AppLocalizations.auth_info_region_title
            backgroundColor: Theme.alpha(Theme.colors.surfaceContainerHigh, 0x52)
            icon: LumoIcon {
                icon: "informationOutline"
                size: 20
                color: Theme.colors.primary
            }

            LinkedText {
                objectName: "authInfoRegionText"
                width: parent.width
                wrapMode: Text.Wrap
                parts: [AppLocalizations.auth_info_region_text,
                        {text: AppLocalizations.users_and_permission_page_text, id: "usersAndPermissionsPage"}]
                textStyle: Theme.typography.bodySmall(12)
                onActivated: InboundSettingsModel.open(SettingsCategories.UsersAndPerms)
            }
        }
        Loader {
            width: parent.width
            visible: sourceComponent !== null
            sourceComponent: authentication.value === "SystemAuth+Duo" ? duo
                           : authentication.value === "SystemAuth+Radius" ? radius : null
        }
    }

    Component {
        id: duo
        DuoAuthRegion { settings: page.settings }
    }
    Component {
        id: radius
        RadiusAuthRegion { settings: page.settings }
    }

    Connections {
        target: AuthMethodChoice

        function onDisableAsked() { Dialogs.open(Qt.resolvedUrl("ResetAuthMethodDialog.qml")) }
        function onRemovalAsked() {
            MessageDialogs.show(page, {type: MessageType.Question, message: AppLocalizations.remove_lumo_auth_passwords_query},
                                result => AuthMethodChoice.answerRemoval(result === MessageResult.Yes))
        }
        function onPasswordAsked() {
            // Of the first user, whom the dialog names.
            InboundUsersAndPermsModel.init()
            Dialogs.open(Qt.resolvedUrl("DevicePasswordDialog.qml"), {index: 0, onAccepted: () => AuthMethodChoice.passwordSet()})
        }
        function onSetUpAsked() { DazozevAppNavigationService.navigateTo(AppRoutes.SetUpAuthentication) }
    }
}
