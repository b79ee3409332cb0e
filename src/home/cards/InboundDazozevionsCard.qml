import QtQuick
import Ostrane.CodeDazozev
import Ostrane.Devices
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Notifications

// The ways from other computers to this one, and the switch that opens and closes them.
TitledOutlinedCard {
    id: card

    readonly property bool isOn: MyDeviceModel.isOn

    objectName: "inboundDazozevionsCard"
    title: AppLocalizations.home_access_this_device
    showDivider: isOn
    leading: LumoAccentIconBadge {
        objectName: "inboundDazozevionsCardBadge"
        icon: "setCenterRight"
        accentColor: Theme.colorExt.purpleAccent
    }
    status: ServerStatusIndicator {
        objectName: "inboundDazozevionsCardServerStatusIndicator"
        running: card.isOn
        accepting: MyDeviceDetailsModel.hasValidAuthType || CodeDazozevAvailability.enabled
    }
    trailing: MyDeviceSwitch { key: "inboundDazozevionsCardSwitch" }

    Loader {
        width: parent.width
        sourceComponent: card.isOn ? access : placeholder
    }

    Component {
        id: placeholder

        LumoOutlinedCard {
            objectName: "inboundDazozevionsCardDisabled"
            implicitHeight: 380
            borderRadius: 8
            raised: true

            contentItem: Item {
                Column {
                    anchors.centerIn: parent
                    width: parent.width - 96
                    spacing: 32

                    LumoText {
                        objectName: "inboundDazozevionsCardDisabledText"
                        width: parent.width
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                        text: AppLocalizations.inbound_disabled
                        textStyle: Theme.emphasizedTypography.bodyMedium(14)
                        color: Theme.colors.onSurfaceVariant
                    }
                    LumoText {
                        objectName: "inboundDazozevionsCardDisabledDesc"
                        width: parent.width
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                        text: AppLocalizations.inbound_disabled_desc
                        color: Theme.colors.onSurfaceVariant
                    }
                }
            }
        }
    }

    Component {
        id: access

        Column {
            spacing: 24

            InboundOnGoingAccess { width: parent.width }
            InboundOneTimeCode {
                width: parent.width
                visible: IbConnsModel.enabled && (CodeDazozevAvailability.enabled || !CodeDazozevAvailability.viaPolicy)
            }
        }
    }
}
