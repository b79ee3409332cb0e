import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings

// What happens to this computer once nobody is connected to it any more.
Flow {
    id: action

    required property SettingsCubit settings

    width: parent ? parent.width : implicitWidth
    topPadding: 16
    spacing: 12
    visible: menu.exists

    LumoText {
        objectName: "disconnectActionLabel"
        height: 36
        verticalAlignment: Text.AlignVCenter
        text: AppLocalizations.when_last_user_disconnects
        textStyle: Theme.typography.bodySmall()
    }
    SettingsDropDown {
        id: menu
        objectName: "disconnectActionDropDown"
        width: Math.min(270, parent.width)
        settings: action.settings
        paramName: "DisconnectAction"
        label: AppLocalizations.when_last_user_disconnects
    }
}
