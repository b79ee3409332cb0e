import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Whether people who connect may change this computer's printer.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    ParameterSection {
        settings: page.settings
        section: ParameterSections.ServersPrinter
    }
    LumoText {
        id: info
        objectName: "inPrintingInfoText"
        width: parent.width
        wrapMode: Text.Wrap
        text: AppLocalizations.settings_inbound_print_info
        textStyle: Theme.typography.bodySmall()
    }

    BoundParameter {
        id: printing
        settings: page.settings
        name: "EnableRemotePrinting"
    }

    InfoRegion {
        objectName: "inPrintingGlobalInfoRegion"
        visible: printing.isOn
        // In line with the text above it.
        maxWidth: info.implicitWidth
        title: AppLocalizations.inbound_printing_is_global_title
        backgroundColor: Theme.alpha(Theme.colors.inversePrimary, 0x33)
        icon: LumoIcon {
            icon: "information"
            size: 20
            color: Theme.colors.primaryContainer
        }

        LinkedText {
            objectName: "inPrintingGlobalInfoText"
            width: parent.width
            parts: [AppLocalizations.inbound_printing_is_global_info,
                    {text: AppLocalizations.users_and_permission_page_text, id: "usersAndPermissionsPage"}]
            textStyle: Theme.typography.bodySmall(12)
            onActivated: InboundSettingsModel.open(SettingsCategories.UsersAndPerms)
        }
    }
}
