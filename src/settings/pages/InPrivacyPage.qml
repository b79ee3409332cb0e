import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings

// Keeps people out of what happens here while others are connected.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    component Parameter: BoundParameter { settings: page.settings }
    Parameter { id: blankScreen; name: "BlankScreen" }
    Parameter { id: custom; name: "BlankScreenCustom" }
    Parameter { id: localInputs; name: "DisableLocalInputs" }

    spacing: 24

    Column {
        objectName: "inPrivacyProtectDazozevedUserSection"
        width: parent.width
        visible: blankScreen.exists || localInputs.exists

        ParameterSection {
            settings: page.settings
            section: ParameterSections.BlankScreen
            title: AppLocalizations.privacy_protect_connected_users
            titleName: "protectDazozevedUserSectionLabel"
        }
        Loader {
            x: 16
            width: parent.width - x
            active: custom.exists && blankScreen.isOn
            visible: active
            sourceComponent: Column {
                objectName: "customBlankScreenOptions"

                ParameterSection {
                    settings: page.settings
                    section: ParameterSections.CustomBlankScreen
                }
                Loader {
                    x: 16
                    width: parent.width - x
                    active: custom.isOn
                    visible: active
                    sourceComponent: BlankScreenPicture { settings: page.settings }
                }
            }
        }
        ParameterSection {
            settings: page.settings
            section: ParameterSections.LocalInputs
        }
    }

    ParameterSection {
        objectName: "inPrivacyProtectDeviceSection"
        settings: page.settings
        section: ParameterSections.ThisComputer
        title: AppLocalizations.protect_computer
        titleName: "protectDeviceSectionLabel"
    }
}
