import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// This computer's account with the Duo service, which asks people for a second factor.
SecondStep {
    id: region

    required property SettingsCubit settings

    objectName: "duoAuthRegion"
    prefix: "duoAuth"
    isOpen: duo.isOpen
    buttonText: AppLocalizations.auth_setup_duo
    title: AppLocalizations.auth_setup_duo_title
    description: AppLocalizations.auth_setup_duo_desc
    onOpened: duo.open()
    onFinished: duo.finish()

    DuoForm {
        id: duo
        methods: InboundAuthModel
    }
    BoundParameter {
        id: credentials
        settings: region.settings
        name: "DuoCredentials"
    }

    form: Column {
        spacing: 16

        component Label: LumoText {
            width: parent.width
            textStyle: Theme.typography.labelSmall(14)
        }
        component Field: PasswordField {
            width: parent.width
            enabled: !credentials.isLocked
            secret: false
        }

        Label {
            objectName: "duoAuthIntegrationKeyLabel"
            text: AppLocalizations.auth_duo_int_key
        }
        Field {
            objectName: "duoAuthIntegrationKeyInput"
            value: duo.integrationKey
            Accessible.name: AppLocalizations.auth_duo_int_key
            onEdited: text => duo.integrationKey = text
        }
        Label {
            objectName: "duoAuthSecretKeyLabel"
            text: AppLocalizations.auth_duo_secret_key
        }
        Field {
            objectName: "duoAuthSecretKeyInput"
            secret: true
            value: duo.secretKey
            Accessible.name: AppLocalizations.auth_duo_secret_key
            onEdited: text => duo.secretKey = text
        }
        Label {
            objectName: "duoAuthApiHostLabel"
            text: AppLocalizations.auth_duo_api_host
        }
        Field {
            objectName: "duoAuthApiHostInput"
            value: duo.apiHost
            Accessible.name: AppLocalizations.auth_duo_api_host
            onEdited: text => duo.apiHost = text
        }
    }
}
