pragma Singleton
import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// How a device's presence looks, by its state.
QtObject {
    readonly property var colors: [Theme.colorExt.teal, Theme.colors.error, Theme.colors.outlineVariant]
    readonly property var icons: ["cloudCheckVariant", "cloud", "cloudOff"]
    readonly property var texts: [AppLocalizations.da_presence_online, AppLocalizations.da_presence_offline, AppLocalizations.da_presence_unknown]
}
