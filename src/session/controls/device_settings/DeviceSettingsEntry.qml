import Ostrane.L10n
import Ostrane.Session
import Ostrane.Widgets

// The settings of the computer that the session is connected to.
SessionButton {
    key: "menuSettingsKey"
    label: AppLocalizations.menu_settings
    inMenu: true
    onTapped: Dialogs.open("qrc:/Ostrane/Settings/DeviceSettingsDialog.qml")
}
