pragma Singleton
import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// How a device's presence looks, by its state.
QtObject {
    readonly property list<color> colors: [Theme.colorExt.teal, Theme.colors.error, Theme.colors.outlineVariant]
    readonly property list<string> icons: ["cloudCheckVariant", "cloud", "cloudOff"]
    readonly property list<string> texts: [AppLocalizations.da_presence_online, AppLocalizations.da_presence_offline, AppLocalizations.da_presence_unknown]
}
