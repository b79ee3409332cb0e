import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Shell
import Ostrane.Widgets

// In a few words, whether others can connect to this computer. Where something stands in their way, a press leads there.
Item {
    id: indicator

    // This computer's server runs, and there is a way to prove who one is.
    property bool running
    property bool accepting
    readonly property bool follows: running && accepting
    readonly property int severity: ServerStatusBloc.highestSeverity
    readonly property bool hasIssues: follows && severity !== NotificationSeverity.Info
    readonly property color foreground: follows ? StatusSeverity.onContainer[severity] ?? Theme.colors.onSurfaceVariant : Theme.colors.onSurfaceVariant

    implicitWidth: chip.implicitWidth
    implicitHeight: chip.implicitHeight

    Item {
        objectName: indicator.hasIssues ? "serverStatusIndicatorTooltip" : ""
        anchors.fill: parent

        Clickable {
            id: chip

            objectName: "serverStatusIndicator"
            anchors.fill: parent
            enabled: indicator.hasIssues
            leftPadding: 8
            rightPadding: 8
            topPadding: 6
            bottomPadding: 6
            text: label.text
            tooltip: indicator.hasIssues ? AppLocalizations.server_status_view_issues_tooltip : ""
            tooltipBelow: true
            onTapped: DazozevAppNavigationService.navigateTo(AppRoutes.ServerStatus)

            background: LumoRectangle {
                radius: 8
                color: !indicator.follows ? Theme.alpha(Theme.colors.outline, 20)
                     : indicator.hasIssues ? Theme.blend(StatusSeverity.container[indicator.severity], Theme.colors.surface)
                     : StatusSeverity.container[indicator.severity]
                border.width: indicator.follows ? 0 : 1
                border.color: Theme.alpha(Theme.colors.outline, 41)
            }

            contentItem: Row {
                objectName: "serverStatusIndicatorChip"
                spacing: 8

                LumoIcon {
                    objectName: "serverStatusIndicatorIcon"
                    anchors.verticalCenter: parent.verticalCenter
                    icon: indicator.follows ? StatusSeverity.icons[indicator.severity] : "cloudOff"
                    size: 18
                    color: indicator.foreground
                }
                LumoText {
                    id: label
                    anchors.verticalCenter: parent.verticalCenter
                    text: !indicator.running ? AppLocalizations.server_status_inbound_disabled
                        : !indicator.accepting ? AppLocalizations.server_status_not_accepting
                        : [AppLocalizations.server_status_ready, AppLocalizations.server_status_issues, AppLocalizations.server_status_resolve][indicator.severity]
                    textStyle: Theme.emphasizedTypography.labelSmall(11)
                    color: indicator.foreground
                }
                LumoIcon {
                    objectName: "serverStatusIndicatorChevron"
                    anchors.verticalCenter: parent.verticalCenter
                    visible: indicator.hasIssues
                    icon: "chevronRight"
                    size: 18
                    color: indicator.foreground
                }
            }
        }
    }
}
