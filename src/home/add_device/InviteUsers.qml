import QtQuick
import QtQuick.Templates as T
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Invites people to a team, where the computers that they add are shared.
FocusScope {
    id: view

    signal went(stage: int)

    readonly property int batch: InviteUsersBloc.batch
    readonly property bool isUnsent: batch === InviteUsersBloc.Batch.Unsent

    objectName: "inviteFlowInviteUsersStep"
    focus: true
    Keys.onEscapePressed: leave()

    function leave() {
        InviteUsersBloc.clearEmails()
        went(AddDevice.Stage.WhoseDevice)
    }

    CenteredScrollView {
        anchors.fill: parent

        Column {
            width: Math.min(500, view.width - 48)
            topPadding: 24
            bottomPadding: 24
            spacing: 16

            component Explained: Column {
                id: explained
                property alias title: title.text
                property alias text: text.text
                width: parent.width
                spacing: 8

                LumoText {
                    id: title
                    width: parent.width
                    wrapMode: Text.Wrap
                    textStyle: Theme.typography.labelMedium(12)
                }
                LumoText {
                    id: text
                    width: parent.width
                    wrapMode: Text.Wrap
                    textStyle: Theme.typography.bodySmall(12)
                }
            }

            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_invite_users
                textStyle: Theme.typography.titleMedium(16)
            }
            Explained {
                title: AppLocalizations.add_device_invite_team
                text: AppLocalizations.add_device_invite_team_sub
            }
            DropDownMenu {
                objectName: "inviteFlowInviteUsersDropDown"
                width: parent.width
                height: 38
                enabled: view.isUnsent && InviteUsersBloc.teamNames.length > 1
                items: Array.from(InviteUsersBloc.teamNames, name => ({text: name, key: "inviteFlowInviteUsersDropDownOption"}))
                text: InviteUsersBloc.hasTeam ? InviteUsersBloc.teamName : AppLocalizations.add_device_select_team + "..."
                onSelected: index => InviteUsersBloc.selectTeam(index)
            }
            Explained {
                title: AppLocalizations.add_device_invite_email
                text: AppLocalizations.add_device_invite_email_sub
            }
            ScrollArea {
                id: chipArea

                readonly property real chipHeight: 28

                width: parent.width
                // A press elsewhere makes the first chip, and nothing may move away under it.
                height: Math.min(75, Math.max(chipHeight, chips.height))
                contentWidth: width
                contentHeight: chips.height
                T.ScrollBar.vertical: LUMOScrollbar {}

                Flow {
                    id: chips
                    width: chipArea.width
                    spacing: 6

                    Repeater {
                        model: InviteUsersBloc
                        Chip {
                            id: chip

                            required property string email
                            required property bool hasArrived
                            required property bool hasFailed
                            readonly property color stateColor: hasFailed ? Theme.colorExt.red : hasArrived ? Theme.colorExt.green : Theme.colorExt.blue

                            objectName: "inviteFlowEmailChip" + email
                            implicitHeight: chipArea.chipHeight
                            width: Math.min(implicitWidth, chipArea.width)
                            text: email
                            removable: view.batch !== InviteUsersBloc.Batch.Sending && !hasArrived
                            textStyle: Theme.typography.labelSmall(11)
                            outlineColor: stateColor
                            iconColor: stateColor
                            backgroundColor: Theme.alpha(stateColor, 13)
                            onRemoved: InviteUsersBloc.remove(email)
                        }
                    }
                }
                // The newest ones are at the end.
                onContentHeightChanged: contentY = Math.max(0, contentHeight - height)
            }
            Loader {
                width: parent.width
                focus: true
                sourceComponent: [entry, progress, success, failure][view.batch]
            }
            Item {
                width: parent.width
                height: 34
                visible: view.batch !== InviteUsersBloc.Batch.Sent

                SecondaryButton {
                    objectName: "inviteFlowInviteUsersBackButton"
                    anchors.verticalCenter: parent.verticalCenter
                    text: AppLocalizations.btn_back
                    onTapped: view.leave()
                }
                PrimaryButton {
                    id: send
                    objectName: "inviteFlowInviteUsersSendInvitesButton"
                    anchors.right: parent.right
                    height: 34
                    enabled: InviteUsersBloc.hasTeam && (InviteUsersBloc.hasUnsent || InviteUsersBloc.text !== "")
                    isLoading: view.batch === InviteUsersBloc.Batch.Sending
                    text: AppLocalizations.add_device_invite_people
                    tooltip: InviteUsersBloc.hasTeam ? "" : AppLocalizations.add_device_please_select_team
                    tooltipDirection: TooltipDirection.Down
                    onTapped: InviteUsersBloc.invite()
                }
            }
        }
    }

    Component {
        id: entry
        InviteEmailField { typingArea: send }
    }
    Component {
        id: progress
        Item {
            implicitHeight: 32

            Row {
                anchors.centerIn: parent
                spacing: 8

                LumoText {
                    objectName: "inviteFlowInviteUsersSendingFields"
                    anchors.verticalCenter: parent.verticalCenter
                    text: AppLocalizations.add_device_sending_invitation + " " + InviteUsersBloc.batchCount + " / " + InviteUsersBloc.toSendCount
                    textStyle: Theme.typography.labelMedium(12)
                }
                CircularProgressIndicator {
                    anchors.verticalCenter: parent.verticalCenter
                    size: Theme.typography.bodyMedium(14).font.pixelSize
                    strokeWidth: 2
                    color: Theme.colors.outline
                }
            }
        }
    }
    Component {
        id: failure
        Column {
            objectName: "inviteFlowInviteUsersSendingError"
            spacing: 8

            LumoText {
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_error_occurred
                textStyle: Theme.typography.labelMedium(12)
            }
            LumoText {
                width: parent.width
                visible: text !== ""
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: InviteUsersBloc.failure
                textStyle: Theme.typography.labelSmall(11)
            }
            PrimaryButton {
                objectName: "inviteFlowInviteUsersRetryButton"
                anchors.horizontalCenter: parent.horizontalCenter
                height: 42
                enabled: InviteUsersBloc.hasUnsent
                text: AppLocalizations.btn_retry
                onTapped: InviteUsersBloc.sendInvites()
            }
        }
    }
    Component {
        id: success
        Column {
            spacing: 8

            LumoText {
                objectName: "inviteFlowInviteUsersSentFields"
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_emails_sent(InviteUsersBloc.sentCount)
                textStyle: Theme.typography.labelMedium(12)
            }
            PrimaryButton {
                objectName: "inviteFlowInviteUsersFinishButton"
                // The button that was pressed has gone.
                focus: true
                anchors.horizontalCenter: parent.horizontalCenter
                height: 42
                text: AppLocalizations.btn_finish
                onTapped: AddDeviceFlow.close()
            }
        }
    }
}
