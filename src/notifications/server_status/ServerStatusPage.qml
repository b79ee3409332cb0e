import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Shell
import Ostrane.Widgets

// What keeps others from connecting to this computer, and how to mend it. It lies over the page that led here.
Rectangle {
    id: page

    objectName: "serverStatusPage"
    focus: true
    color: Theme.colors.surfaceContainerLowest
    Component.onCompleted: ServerStatusBloc.clearResolved()

    function leave() {
        DazozevAppNavigationService.removeRoute(AppRoutes.ServerStatus)
    }

    Keys.onEscapePressed: leave()

    Connections {
        target: AppNavigationViewModel
        function onCurrentPageChanged() { page.leave() }
    }

    Item {
        objectName: "serverStatusPageBody"
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.min(600, parent.width)
        height: parent.height - footer.height

        Column {
            id: header
            objectName: "serverStatusPageHeader"
            x: 16
            y: Math.min(80, 16 + parent.height / 12)
            width: parent.width - 32

            Clickable {
                objectName: "serverStatusPageBackToHome"
                recorded: false
                text: AppLocalizations.btn_back
                onTapped: page.leave()

                Row {
                    spacing: 6
                    LumoIcon { icon: "arrowLeft"; size: 18; color: Theme.colors.primary }
                    LumoText { text: AppLocalizations.btn_back; textStyle: Theme.typography.labelMedium(14); color: Theme.colors.primary }
                }
            }
            LumoText {
                topPadding: 26
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.server_status_page_title
                textStyle: Theme.typography.titleMedium(20)
            }
            LumoText {
                topPadding: 6
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.server_status_page_subtitle
                textStyle: Theme.typography.headlineSmall(16)
                color: Theme.colors.outline
            }
            Row {
                objectName: "serverStatusPageSeverityCounters"
                topPadding: 12
                spacing: 16
                visible: ServerStatusBloc.errorCount + ServerStatusBloc.warnCount > 0

                CounterChip { severity: NotificationSeverity.Error; count: ServerStatusBloc.errorCount }
                CounterChip { severity: NotificationSeverity.Warn; count: ServerStatusBloc.warnCount }
            }
        }

        Column {
            objectName: "serverStatusPageEmptyState"
            anchors.horizontalCenter: parent.horizontalCenter
            y: header.y + header.height + 32
            spacing: 8
            visible: ServerStatusBloc.events.count + ServerStatusBloc.resolved.count === 0

            LumoPicture { anchors.horizontalCenter: parent.horizontalCenter; name: "no_issues_detected"; pictureWidth: 160 }
            LumoText {
                anchors.horizontalCenter: parent.horizontalCenter
                text: AppLocalizations.no_issues_detected
                textStyle: Theme.typography.labelSmall(11)
                color: Theme.colors.outline
            }
        }

        VerticalScrollView {
            objectName: "serverStatusPageNotificationList"
            y: header.y + header.height + 16
            width: parent.width
            height: parent.height - y

            Repeater {
                model: ServerStatusBloc.resolved
                delegate: ServerStatusItemResolved {}
            }
            Repeater {
                model: ServerStatusBloc.events
                delegate: ServerStatusItem {}
            }
        }
    }

    Rectangle {
        id: footer
        objectName: "serverStatusPageFooter"
        anchors.bottom: parent.bottom
        width: parent.width
        height: 32 + Math.max(prompt.height, contact.height)
        color: Theme.alpha(Theme.colors.outlineVariant, 41)

        LumoRectangle { width: parent.width; height: 1; color: Theme.alpha(Theme.colors.outlineVariant, 61) }

        Row {
            id: prompt
            objectName: "serverStatusPageSupportPrompt"
            x: 32
            anchors.verticalCenter: parent.verticalCenter
            spacing: 8

            LumoIcon { anchors.verticalCenter: parent.verticalCenter; icon: "helpCircleOutline"; size: 20; color: Theme.colors.primary }
            LumoText {
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, contact.x - 76)
                wrapMode: Text.Wrap
                text: AppLocalizations.server_status_page_footer_text
                textStyle: Theme.typography.bodyMedium(12)
            }
        }
        SecondaryOutlineButton {
            id: contact
            objectName: "serverStatusPageContactSupport"
            anchors.verticalCenter: parent.verticalCenter
            x: parent.width - width - 32
            color: Theme.colors.primary
            text: AppLocalizations.server_status_page_footer_contact_support
            onTapped: PortalModel.openTechSupport()
        }
    }

    component CounterChip: Row {
        id: chip

        property int severity
        property int count

        objectName: "serverStatusPageCounterChip-" + StatusSeverity.names[severity]
        visible: count > 0
        spacing: 6

        LumoRectangle { anchors.verticalCenter: parent.verticalCenter; width: 8; height: 8; radius: 4; color: StatusSeverity.icon[chip.severity] }
        LumoText {
            objectName: "serverStatusPageCounterChipLabel-" + StatusSeverity.names[chip.severity]
            text: chip.count + " " + StatusSeverity.labels[chip.severity]
            textStyle: Theme.emphasizedTypography.labelMedium(12)
        }
    }
}
