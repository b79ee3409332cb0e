import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme

// The devices that were connected to last, for members of teams, who have many.
TitledOutlinedCard {
    id: panel

    readonly property bool isWide: width >= 700

    objectName: "recentDevicesTablePanel"
    title: AppLocalizations.home_recent_devices
    subtitle: AppLocalizations.home_recent_devices_subtitle
    leading: LumoAccentIconBadge {
        objectName: "recentDevicesTablePanelBadge"
        icon: "devices"
        iconSize: 20
        accentColor: Theme.colorExt.teal
        color: Theme.alpha(Theme.colorExt.green, 0x1A)
    }
    trailing: isWide ? link : null

    Component {
        id: link
        AllDevicesLinkButton { objectName: "recentDevicesTablePanelAllDevicesTopButton" }
    }

    RecentDevicesTable { width: parent.width }
    Loader {
        anchors.horizontalCenter: parent.horizontalCenter
        active: !panel.isWide
        visible: active
        sourceComponent: Column {
            topPadding: 16
            AllDevicesLinkButton { objectName: "recentDevicesTablePanelAllDevicesBottomButton" }
        }
    }
}
