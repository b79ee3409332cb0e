import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Tells what was found out about the other computer and the way to it, and asks whether to go on.
Rectangle {
    id: page

    readonly property securityState check: SecurityBloc.state
    readonly property securityInfo info: check.securityInfo
    readonly property bool isCombined: check.status === SecurityStatus.Combined
    readonly property bool isArd: info.idStatus === IdStatus.IdArd

    objectName: "securityWarningDialog"
    focus: true
    visible: check.status !== SecurityStatus.Initial
    color: Theme.colors.surfaceContainerLowest

    IdStatusExt { id: words }

    CenteredScrollView {
        y: IsThirdPartyCubit.state ? 48 : 0
        width: parent.width
        height: parent.height - y - buttons.height

        Column {
            id: content

            readonly property real room: width - 32

            width: Math.min(700, page.width)
            padding: 16

            LumoText {
                width: content.room
                wrapMode: Text.Wrap
                text: AppLocalizations.security_checking_connection
                textStyle: Theme.typography.titleSmall()
            }
            Item { width: 1; height: 8 }
            LumoText {
                width: content.room
                wrapMode: Text.Wrap
                text: AppLocalizations.security_identity_check_info
                textStyle: Theme.typography.bodySmall()
            }
            Item { width: 1; height: 16 }
            ServerIdentityPanel {
                width: content.room
                serverName: page.info.serverName
                showsHost: false
                content: findings
            }
        }
    }

    Component {
        id: findings

        Column {
            id: sections

            SecuritySection {
                headerName: "securityWarningUnencryptedExpandableBox"
                width: sections.width
                visible: page.check.status !== SecurityStatus.Identity
                title: page.isArd ? words.titles[IdStatus.IdArd] : AppLocalizations.unencrypted_connection_warning_text
                expandable: page.isCombined
                expanded: !expandable || page.check.unencryptedExpanded
                onToggled: SecurityBloc.changeUnencryptedExpanded(!expanded)

                Column {
                    objectName: "securityWarningUnencryptedContent"
                    width: sections.width - 32
                    spacing: 8

                    LumoText {
                        width: parent.width
                        wrapMode: Text.Wrap
                        text: page.isArd ? words.infos[IdStatus.IdArd] : AppLocalizations.security_unencrypted_warning
                        textStyle: Theme.typography.bodySmall()
                    }
                    CheckboxWithText {
                        objectName: "securityWarningUnencryptedDoNotWarnCheckbox"
                        // The room for the focus stands out, so that the box is in line with the text.
                        x: -7
                        width: Math.min(implicitWidth, parent.width)
                        text: AppLocalizations.security_dont_warn_again
                        value: page.info.doNotWarn
                        onChanged: value => SecurityBloc.changeDoNotWarn(value)
                    }
                }
            }

            Item {
                width: parent.width
                height: 9
                visible: page.isCombined

                LumoRectangle {
                    y: 8
                    width: parent.width
                    height: 1
                    color: Theme.alpha(Theme.colors.outline, 0x3D)
                }
            }

            SecuritySection {
                headerName: "securityWarningIdentityExpandableBox"
                width: sections.width
                visible: page.check.status !== SecurityStatus.Unencrypted
                title: words.titles[page.info.idStatus]
                icon: words.icons[page.info.warningLevel]
                iconColor: words.iconColours[page.info.warningLevel]
                expandable: page.isCombined
                expanded: !expandable || page.check.identityExpanded
                onToggled: SecurityBloc.changeIdentityExpanded(!expanded)

                Column {
                    objectName: "securityWarningIdentityContent"
                    width: sections.width - 32
                    spacing: 16

                    LumoText {
                        width: parent.width
                        wrapMode: Text.Wrap
                        text: words.infos[page.info.idStatus]
                        textStyle: Theme.typography.bodySmall()
                    }
                    IdentityDetail {
                        width: parent.width
                        title: AppLocalizations.security_catchphrase
                        value: page.info.catchphrase
                    }
                    IdentityDetail {
                        width: parent.width
                        title: AppLocalizations.security_signature
                        value: page.info.signature
                    }
                }
            }
        }
    }

    ThirdPartyBanner {
        width: parent.width
        visible: IsThirdPartyCubit.state
    }

    DazozevionButtonsPanel {
        id: buttons
        objectName: "securityWarningButtonsPanel"
        anchors.bottom: parent.bottom
        width: parent.width
        submitText: AppLocalizations.btn_continue
        cancelText: AppLocalizations.btn_cancel
        onSubmitted: SecurityBloc.submit()
        onCancelled: SecurityBloc.close()
    }
}
