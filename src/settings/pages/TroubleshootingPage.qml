import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// How much is logged, and where to.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings
    required property LogLocation log
    property alias debugValue: setting.debugValue

    Component.onCompleted: log.requestLogLocation()

    LogSetting {
        id: setting
        settings: page.settings
    }
    BoundParameter {
        id: parameter
        settings: page.settings
        name: "Log"
    }

    Column {
        id: options
        objectName: "troubleshootingOptionSelector"
        width: parent.width

        LockedTooltip { isLocked: parameter.isLocked }
        component Option: LumoRadioListTile {
            required property string event

            enabled: page.settings.isKnown && !parameter.isLocked
            groupValue: setting.option
            onChosen: Analytics.press(null, event, "", () => setting.choose(value))
        }
        Option {
            objectName: "troubleshootingOptionDefaultLog"
            value: LogSetting.DefaultLog
            text: AppLocalizations.log_use_default
            event: "useDefaultSettings"
        }
        Option {
            objectName: "troubleshootingOptionDebugLog"
            value: LogSetting.DebugLog
            text: AppLocalizations.log_debug
            event: "createDebugLogFile"
        }
        Option {
            objectName: "troubleshootingOptionCustomLog"
            value: LogSetting.CustomLog
            text: AppLocalizations.log_custom
            event: "specifyCustomSettings"
        }
    }

    CommittedField {
        id: custom
        objectName: "troubleshootingCustomLogInput"
        Accessible.name: AppLocalizations.log_custom
        width: Math.min(370, parent.width)
        enabled: setting.option === LogSetting.CustomLog && !parameter.isLocked
        stored: setting.text
        onCommitted: text => setting.write(text)
    }

    Column {
        objectName: "troubleshootingLogLocation"
        width: parent.width
        spacing: 8

        LumoText {
            objectName: "logLocationDisplayText"
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.log_location_info + " " + page.log.location
            textStyle: Theme.typography.bodySmall()
        }
        TransparentTextButton {
            objectName: "logLocationDisplayButton"
            leftPadding: 0
            minimumWidth: 0
            eventName: "showInFolder"
            text: AppLocalizations.show_in_folder
            onTapped: page.log.openLogLocation()
        }
    }
}
