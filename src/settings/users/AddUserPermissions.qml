import Ostrane.L10n
import Ostrane.Settings
import Ostrane.Widgets

// Lets one more person or group connect, where the way to prove who one is has such people.
PrimaryButton {
    id: button

    required property SettingsCubit settings
    readonly property var methods: InboundAuthModel.items
    readonly property PrincipalList people: PrincipalList {
        source: InboundUsersAndPermsModel
        authentication: method.value
    }
    readonly property var dialogs: ({
        LumoAuth: "AddPermissionsLumoauthDialog.qml",
        SystemAuth: "AddPermissionsSysauthDialog.qml",
        CloudSso: "AddPermissionsCloudauthDialog.qml"
    })

    objectName: "addPermissionsButton"
    minimumWidth: 89
    width: visible ? implicitWidth : 0
    height: 30
    visible: people.canAdd && methods.some(item => item.value === method.value)
    fontSize: 12
    text: people.authType === "CloudSso" ? AppLocalizations.cloudauth_add_group_button : AppLocalizations.inbound_settings_add_user_permissions_label
    onTapped: Dialogs.open(Qt.resolvedUrl(dialogs[people.authType]))

    BoundParameter {
        id: method
        settings: button.settings
        name: "Authentication"
    }
}
