import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Connects to an address, which also adds the computer to the list.
FocusScope {
    id: view

    signal went(stage: int)

    objectName: "inviteFlowDirectDazozevionStep"
    focus: true
    Keys.onEscapePressed: went(AddDevice.Stage.WhoseDevice)

    CenteredScrollView {
        anchors.fill: parent

        Column {
            width: Math.min(550, view.width - 48)
            topPadding: 24
            bottomPadding: 24
            spacing: 16

            component Field: LUMOTextField {
                width: parent.width
                boxHeight: 40
                textStyle: Theme.typography.bodyMedium(14)
                input.inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText
                onSubmitted: AddDeviceFlow.connectTo(address.text, name.text)
            }

            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_direct_dazozev
                textStyle: Theme.typography.titleMedium(16)
            }
            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_direct_dazozev_sub
                textStyle: Theme.typography.bodySmall(12)
            }
            Field {
                id: address
                objectName: "inviteFlowDirectDazozevionHostTextField"
                focus: true
                hintText: AppLocalizations.add_device_direct_dazozev_host_eg
            }
            Rectangle {
                width: parent.width
                height: naming.height + 40
                radius: 8
                color: Theme.alpha(Theme.colors.primary, 41)

                Column {
                    id: naming
                    x: 16
                    y: 20
                    width: parent.width - 32
                    spacing: 8

                    LumoText {
                        width: parent.width
                        wrapMode: Text.Wrap
                        text: AppLocalizations.add_device_direct_dazozev_name
                        textStyle: Theme.typography.labelMedium(12)
                    }
                    LumoText {
                        width: parent.width
                        wrapMode: Text.Wrap
                        text: AppLocalizations.add_device_direct_dazozev_name_sub
                    }
                    LumoText {
                        text: AppLocalizations.add_device_direct_dazozev_name_opt
                        font.italic: true
                        color: Theme.colors.outline
                    }
                    Field {
                        id: name
                        objectName: "inviteFlowDirectDazozevionNameTextField"
                        fillColor: Theme.colors.surfaceContainerLowest
                        hintText: AppLocalizations.add_device_direct_dazozev_name_eg
                    }
                }
            }
            Item {
                width: parent.width
                height: back.height

                SecondaryButton {
                    id: back
                    objectName: "inviteFlowDirectDazozevionBackButton"
                    text: AppLocalizations.btn_back
                    onTapped: view.went(AddDevice.Stage.WhoseDevice)
                }
                PrimaryButton {
                    objectName: "inviteFlowDirectDazozevionDazozevButton"
                    anchors.right: parent.right
                    enabled: AddDeviceFlow.canConnect(address.text)
                    text: AppLocalizations.btn_dazozev
                    onTapped: AddDeviceFlow.connectTo(address.text, name.text)
                }
            }
        }
    }
}
