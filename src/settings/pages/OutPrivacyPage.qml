import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// What the program keeps of other computers, and lets through from them.
Item {
    id: page

    required property SettingsCubit settings

    LumoCircularProgressIndicator {
        anchors.centerIn: parent
        visible: page.settings.isEmpty
    }

    SettingsPageLayout {
        anchors.fill: parent
        visible: !page.settings.isEmpty
        spacing: 32

        ParameterSection {
            settings: page.settings
            section: ParameterSections.Sound
        }
        ParameterSection {
            settings: page.settings
            section: ParameterSections.RemotePasswords
            title: AppLocalizations.settings_privacy_password_section
        }
        ParameterSection {
            settings: page.settings
            section: ParameterSections.DesktopPreviews
            title: AppLocalizations.settings_privacy_desktop_preview_section
        }
        AlternativeButton {
            objectName: "forgetAllSensitiveData"
            height: 30
            fontSize: 12
            text: AppLocalizations.settings_privacy_forget_all_sensitive_data
            onTapped: MessageDialogs.show(page, {
                type: MessageType.Question,
                message: AppLocalizations.forget_sensitve_data_confirm_msg
            }, result => result === MessageResult.Yes && OutboundForgetService.forgetAllSensitiveData())
        }
    }
}
