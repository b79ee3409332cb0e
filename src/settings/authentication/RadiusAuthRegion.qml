import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings

// The RADIUS server that people prove who they are to. Each value is written as it is entered.
SecondStep {
    id: region

    required property SettingsCubit settings

    objectName: "radiusAuthRegion"
    prefix: "radiusAuth"
    isOpen: false
    buttonText: AppLocalizations.auth_setup_radius
    title: AppLocalizations.auth_setup_radius_title
    description: AppLocalizations.auth_setup_radius_desc
    onOpened: isOpen = true
    onFinished: isOpen = false

    component Field: Column {
        id: field

        property alias label: label.text
        required property string paramName
        property alias hint: input.hint
        // Explains it to the pointer.
        property string info

        objectName: "radiusField" + paramName
        width: parent.width
        spacing: 8

        LumoText {
            id: label
            objectName: field.objectName + "Label"
            width: parent.width
            textStyle: Theme.typography.labelSmall(14)
        }
        SettingsInput {
            id: input
            width: parent.width
            settings: region.settings
            paramName: field.paramName
            label: field.label
            showDescription: field.info !== ""
            description: field.info
        }
    }

    form: Column {
        spacing: 16

        Field {
            paramName: "RadiusServer"
            label: AppLocalizations.auth_radius_server
            hint: AppLocalizations.auth_radius_server_hint
        }
        Field {
            paramName: "RadiusSecret"
            label: AppLocalizations.auth_radius_secret
            hint: AppLocalizations.auth_radius_secret_hint
        }
        Field {
            paramName: "RadiusAddress"
            label: AppLocalizations.auth_radius_client_address
            hint: AppLocalizations.auth_radius_client_hint
        }
        Field {
            paramName: "RadiusPrompt"
            label: AppLocalizations.auth_radius_dazozev_client_prompt
            info: AppLocalizations.auth_radius_dazozev_client_prompt_info
        }
        Column {
            width: parent.width
            spacing: 8

            LumoText {
                objectName: "radiusAuthProtocolLabel"
                width: parent.width
                text: AppLocalizations.auth_radius_protocol
                textStyle: Theme.typography.labelSmall(14)
            }
            SettingsDropDown {
                objectName: "radiusAuthProtocolDropDown"
                width: parent.width
                settings: region.settings
                paramName: "RadiusAuthenticationProtocol"
                label: AppLocalizations.auth_radius_protocol
                isRaw: true
                description: AppLocalizations.auth_radius_protocol_info
            }
        }
        Field {
            paramName: "RadiusTimeout"
            label: AppLocalizations.auth_radius_timeout
            info: AppLocalizations.auth_radius_timeout_info
        }
        Field {
            paramName: "RadiusRequestPackets"
            label: AppLocalizations.auth_radius_num_packets
            info: AppLocalizations.auth_radius_num_packets_info
        }
        Field {
            paramName: "RadiusPacketInterval"
            label: AppLocalizations.auth_radius_packet_interval
            info: AppLocalizations.auth_radius_packet_interval_info
        }
    }
}
