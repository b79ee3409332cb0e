import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Which proxy signing in goes through. Everything is sent at once, when people save it. The owner closes it on `closed`:
// it was saved, or left as it was.
Rectangle {
    id: page

    signal closed()

    color: Theme.colors.surfaceContainer
    focus: true
    Keys.onEscapePressed: if (!form.isSaving) closed()
    Component.onCompleted: {
        settings.initConfig()
        settings.loadParams(["ProxyServer", "ProxyUserName", "ProxyPassword"])
    }

    SettingsCubit {
        id: settings
        repository: SettingsStores.outbound
    }
    ProxyForm {
        id: form
        settings: settings
        service: OutboundProxyService
        onSaved: page.closed()
    }

    LumoTextButton {
        id: back
        objectName: "signInProxyBackButton"
        x: 32
        y: 32
        size: LumoButtonSize.Sm
        icon.name: "arrowLeft"
        text: AppLocalizations.btn_back
        eventName: "signInProxyBack"
        onClicked: page.closed()
    }

    LumoCircularProgressIndicator {
        anchors.centerIn: parent
        visible: !form.isLoaded
    }

    VerticalScrollView {
        x: 48
        y: back.y + back.height + 16
        width: parent.width - 96
        height: footer.y - y
        visible: form.isLoaded
        spacing: 16

        LumoText {
            objectName: "signInProxyTitle"
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.sign_in_proxy_settings
            textStyle: Theme.emphasizedTypography.titleLarge(22)
        }
        LumoText {
            objectName: "signInProxySubTitle"
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.settings_proxy_desc
        }

        ProxyOptions {
            form: form
            key: "signInProxy"
            customText: AppLocalizations.use_custom_proxy_settings
        }

        Column {
            objectName: "signInProxyCustomFields"
            x: 40
            width: Math.min(360, parent.width - x)
            visible: form.option === ProxyForm.Custom
            bottomPadding: 32
            spacing: 8

            component Label: LumoText {
                width: parent.width
                topPadding: 8
                elide: Text.ElideRight
                textStyle: Theme.typography.labelSmall(14)
            }
            component Field: CommittedField { width: parent.width }

            Label {
                objectName: "signInProxyServerLabel"
                text: AppLocalizations.proxy_server
            }
            Field {
                objectName: "signInProxyServerInput"
                Accessible.name: AppLocalizations.proxy_server
                hintText: "proxyserver:port"
                enabled: !form.isServerLocked
                stored: form.server
                onCommitted: text => form.setServer(text)
            }
            Label {
                objectName: "signInProxyTypeLabel"
                text: AppLocalizations.file_manager_type
            }
            DropDownMenu {
                objectName: "signInProxyTypeDropDown"
                Accessible.name: AppLocalizations.file_manager_type
                width: parent.width
                enabled: !form.isServerLocked
                items: form.types(objectName)
                value: form.type
                onSelected: (index, type) => Analytics.press(null, ["selectProxyTypehttp", "selectProxyTypesocks"][index], "", () => form.setType(type))
            }
            Label {
                objectName: "signInProxyUsernameLabel"
                text: AppLocalizations.pre_conn_sign_in_username
            }
            Field {
                objectName: "signInProxyUsernameInput"
                Accessible.name: AppLocalizations.pre_conn_sign_in_username
                enabled: !form.isUserNameLocked
                stored: form.userName
                onCommitted: text => form.setUserName(text)
            }
            Label {
                objectName: "signInProxyPasswordLabel"
                text: AppLocalizations.sign_in_password
            }
            Field {
                objectName: "signInProxyPasswordInput"
                Accessible.name: AppLocalizations.sign_in_password
                showButtonName: "signInProxyInputShowTextButton"
                secret: true
                enabled: !form.isPasswordLocked
                stored: form.password
                onCommitted: text => form.setPassword(text)
            }
        }
    }

    Rectangle {
        id: footer
        objectName: "signInProxyFooter"
        visible: form.isLoaded
        anchors.bottom: parent.bottom
        width: parent.width
        height: buttons.height + 24
        color: Theme.colors.surfaceContainer

        LumoRectangle {
            width: parent.width
            height: 1
            color: Theme.alpha(Theme.colors.outline, 0x29)
        }
        Row {
            id: buttons
            anchors.centerIn: parent
            spacing: 24

            LumoOutlinedButton {
                objectName: "signInProxyCancelButton"
                width: Math.max(112, implicitWidth)
                size: LumoButtonSize.Sm
                enabled: !form.isSaving
                text: AppLocalizations.btn_cancel
                eventName: "signInProxyCancel"
                onClicked: page.closed()
            }
            LumoFilledButton {
                objectName: "signInProxySaveButton"
                width: Math.max(112, implicitWidth)
                size: LumoButtonSize.Sm
                isLoading: form.isSaving
                text: AppLocalizations.btn_save_and_apply
                eventName: "signInProxySaveApply"
                onClicked: form.save()
            }
        }
    }
}
