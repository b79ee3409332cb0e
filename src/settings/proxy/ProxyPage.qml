import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Which proxy the host connects through. Each change is sent at once.
Item {
    id: page

    required property SettingsCubit settings
    property alias service: form.service

    ProxyForm {
        id: form
        settings: page.settings
        savesAtOnce: true
    }

    LumoCircularProgressIndicator {
        anchors.centerIn: parent
        visible: !form.isLoaded
    }

    SettingsPageLayout {
        anchors.fill: parent
        visible: form.isLoaded

        ProxyOptions {
            form: form
            key: "proxy"
        }

        Loader {
            width: Math.min(780, parent.width)
            active: form.option === ProxyForm.Custom
            visible: active
            sourceComponent: Row {
                objectName: "proxyCustomFields"
                padding: 8
                spacing: 20

                component Half: Column {
                    width: (parent.width - 36) / 2
                    spacing: 8
                }
                component Label: LumoText {
                    width: parent.width
                    elide: Text.ElideRight
                    textStyle: Theme.typography.labelSmall(14)
                }
                component Field: CommittedField {
                    width: parent.width
                    height: 36
                }

                Half {
                    objectName: "proxyServerAndUserFields"
                    Label {
                        objectName: "proxyServerLabel"
                        text: AppLocalizations.proxy_server
                    }
                    Field {
                        objectName: "proxyServerInput"
                        Accessible.name: AppLocalizations.proxy_server
                        hintText: "proxyserver:port"
                        enabled: !form.isServerLocked
                        stored: form.server
                        onCommitted: text => form.setServer(text)
                    }
                    Label {
                        objectName: "proxyUsernameLabel"
                        topPadding: 8
                        text: AppLocalizations.pre_conn_sign_in_username
                    }
                    Field {
                        objectName: "proxyUsernameInput"
                        Accessible.name: AppLocalizations.pre_conn_sign_in_username
                        enabled: !form.isUserNameLocked
                        stored: form.userName
                        onCommitted: text => form.setUserName(text)
                    }
                }
                Half {
                    objectName: "proxyTypeAndPasswordFields"
                    Label {
                        objectName: "proxyTypeLabel"
                        text: AppLocalizations.file_manager_type
                    }
                    DropDownMenu {
                        objectName: "proxyTypeDropDown"
                        Accessible.name: AppLocalizations.file_manager_type
                        width: parent.width
                        enabled: !form.isServerLocked
                        items: form.types(objectName)
                        value: form.type
                        onSelected: (index, type) => form.setType(type)
                    }
                    Label {
                        objectName: "proxyPasswordLabel"
                        topPadding: 8
                        text: AppLocalizations.sign_in_password
                    }
                    Field {
                        objectName: "proxyPasswordInput"
                        Accessible.name: AppLocalizations.sign_in_password
                        secret: true
                        enabled: !form.isPasswordLocked
                        stored: form.password
                        onCommitted: text => form.setPassword(text)
                    }
                }
            }
        }
    }
}
