import QtQuick
import Ostrane.Account
import Ostrane.CodeDazozev
import Ostrane.Devices
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The ways from here to other computers.
TitledOutlinedCard {
    id: card

    // The wide panel shows them to members of teams.
    readonly property bool listsDevices: DeviceAccessModel.recentServers.count > 0 && !SignInModel.hasEnterpriseUxTeams
    readonly property bool codesAllowed: CodeDazozevViewModel.isParamEnabled

    objectName: "outboundDazozevionsCard"
    title: AppLocalizations.home_access_other_devices
    subtitle: AppLocalizations.home_access_other_devices_subtitle
    showDivider: true
    leading: LumoAccentIconBadge {
        objectName: "outboundDazozevionsCardBadge"
        icon: "setLeftCenter"
        accentColor: Theme.colors.secondary
    }

    Column {
        objectName: "outboundDazozevionsCardOnGoingAccess"
        width: parent.width

        Item {
            width: parent.width
            height: badge.height

            AccessBadge {
                id: badge
                objectName: "outboundDazozevionsCard_onGoingAccessBadge"
                isOnGoing: true
            }
            Loader {
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                active: card.listsDevices
                sourceComponent: ViewAllDevicesButton { objectName: "outboundDazozevionsCard_AllDevicesButton" }
            }
        }
        Item { width: 1; height: 4 }
        LumoText {
            objectName: "outboundDazozevionsCard_recentDevicesPlaceholder"
            width: parent.width
            visible: !card.listsDevices
            wrapMode: Text.Wrap
            text: AppLocalizations.home_enroll_outb_device_empty_desc
        }
        Loader {
            width: parent.width
            active: card.listsDevices
            visible: active
            sourceComponent: RecentDevicesList {}
        }
        Item { width: 1; height: 16 }
        LumoOutlinedButton {
            objectName: "enrollDeviceButton"
            visible: !SignInModel.isKelSignedIn
            size: LumoButtonSize.Sm
            icon.name: "plus"
            text: AppLocalizations.enroll_device
            onClicked: DazozevAppNavigationService.navigateTo(AppRoutes.AddDevice)
        }
    }

    Column {
        objectName: "outboundDazozevionsCardOneTimeAccess"
        width: parent.width
        visible: ObConnsModel.enabled && (card.codesAllowed || !CodeDazozevViewModel.isDisabledViaPolicy)

        Item { width: 1; height: 24 }
        AccessBadge { objectName: "outboundDazozevionsCard_oneTimeAccessBadge" }
        Item { width: 1; height: 4 }
        Loader {
            width: parent.width
            source: card.codesAllowed ? "OutboundCodeDazozev.qml" : "DisabledOutboundOneTimeAccess.qml"
        }
    }
}
