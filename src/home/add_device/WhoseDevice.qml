import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The ways to add a computer.
FocusScope {
    id: view

    signal went(stage: int)

    objectName: "inviteFlowWhoseDeviceStep"
    focus: true
    Keys.onEscapePressed: AddDeviceFlow.close()

    CenteredScrollView {
        anchors.fill: parent

        Column {
            id: column

            readonly property real room: width - 40

            width: Math.min(850, Math.max(720, view.width))
            padding: 20
            spacing: 32

            Column {
                width: parent.room
                spacing: 16

                LumoText {
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: AppLocalizations.add_device_title
                    textStyle: Theme.typography.titleMedium(16)
                }
                LumoText {
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: AppLocalizations.add_device_subtitle
                }
            }
            Row {
                id: ways

                readonly property real tallest: Math.max(invite.neededHeight, mine.neededHeight, direct.neededHeight)

                spacing: 32

                component Way: LumoRectangle {
                    id: way

                    property alias title: title.text
                    property alias subtitle: subtitle.text
                    property alias buttonText: button.text
                    property alias buttonKey: button.objectName
                    readonly property real neededHeight: texts.height + button.height + 48

                    signal chosen()

                    width: (column.room - 64) / 3
                    height: ways.tallest
                    radius: 4
                    color: Theme.colors.surfaceContainerLowest
                    border.width: 1
                    border.color: Theme.colors.outlineVariant

                    Column {
                        id: texts
                        x: 16
                        y: 16
                        width: parent.width - 32
                        spacing: 8

                        LumoText {
                            id: title
                            width: parent.width
                            wrapMode: Text.Wrap
                            textStyle: Theme.typography.titleSmall(16)
                        }
                        LumoText {
                            id: subtitle
                            width: parent.width
                            wrapMode: Text.Wrap
                            textStyle: Theme.typography.bodySmall(12)
                        }
                    }
                    LumoOutlinedButton {
                        id: button
                        x: 16
                        y: parent.height - height - 16
                        width: Math.min(implicitWidth, parent.width - 32)
                        size: LumoButtonSize.Sm
                        onClicked: way.chosen()
                    }
                }
                Way {
                    id: invite
                    title: AppLocalizations.add_device_panel_invite
                    subtitle: AppLocalizations.add_device_panel_invite_sub
                    buttonText: AppLocalizations.add_device_invite_people
                    buttonKey: "inviteFlowInviteUsersButton"
                    onChosen: view.went(AddDevice.Stage.InviteUsers)
                }
                Way {
                    id: mine
                    title: AppLocalizations.add_device_panel_my_device
                    subtitle: AppLocalizations.add_device_panel_my_device_sub
                    buttonText: AppLocalizations.add_device_panel_my_device_btn
                    buttonKey: "inviteFlowMyDeviceButton"
                    onChosen: view.went(AddDevice.Stage.MyDevice)
                }
                Way {
                    id: direct
                    title: AppLocalizations.add_device_panel_direct_dazozev
                    subtitle: AppLocalizations.add_device_panel_direct_dazozev_sub
                    buttonText: AppLocalizations.add_device_panel_direct_dazozev_btn
                    buttonKey: "inviteFlowDirectDazozevButton"
                    onChosen: view.went(AddDevice.Stage.DirectDazozevion)
                }
            }
            LumoTextButton {
                objectName: "inviteFlowBackToHomeButton"
                anchors.horizontalCenter: parent.horizontalCenter
                size: LumoButtonSize.Xs
                text: AppLocalizations.btn_close
                onClicked: AddDeviceFlow.close()
            }
        }
    }
}
