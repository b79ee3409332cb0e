import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Shell
import Ostrane.Widgets

Column {
    id: content

    required property notificationData event
    property bool resolving

    signal resolve(event: notificationData)

    objectName: "serverStatusItemContent"
    topPadding: 12
    spacing: 12

    Column {
        width: parent.width
        spacing: 6

        LumoText {
            objectName: "serverStatusItemDescription"
            width: parent.width
            visible: text !== ""
            wrapMode: Text.Wrap
            text: content.event.desc
            textStyle: Theme.typography.bodyMedium(12)
        }
        LumoText {
            objectName: "serverStatusItemErrorCode"
            width: parent.width
            elide: Text.ElideRight
            text: AppLocalizations.server_status_error_code(content.event.id)
            textStyle: Theme.typography.labelMedium(11)
            color: Theme.colors.outline
        }
    }

    LumoRectangle {
        width: parent.width
        height: 1
        color: Theme.alpha(Theme.colors.outlineVariant, 61)
    }

    Item {
        objectName: "serverStatusItemActions"
        width: parent.width
        height: Math.max(learnMore.height, resolveAction.height)

        Clickable {
            id: learnMore
            objectName: "serverStatusItemLearnMore"
            anchors.verticalCenter: parent.verticalCenter
            recorded: false
            text: AppLocalizations.server_status_learn_more
            onTapped: PortalModel.openServerStatusHelp(content.event.id)

            Row {
                spacing: 6
                LumoIcon { anchors.verticalCenter: parent.verticalCenter; icon: "openInNew"; size: 18; color: Theme.colors.primary }
                LumoText { text: AppLocalizations.server_status_learn_more; textStyle: Theme.typography.labelLarge(14); color: Theme.colors.primary }
            }
        }

        Row {
            id: resolveAction
            objectName: "serverStatusItemResolveAction"
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            spacing: 8
            visible: content.event.recovery !== NotificationRecovery.None

            Loader {
                anchors.verticalCenter: parent.verticalCenter
                active: content.resolving && content.event.recovery === NotificationRecovery.Code
                visible: active
                sourceComponent: Row {
                    objectName: "serverStatusItemResolvingIndicator"
                    spacing: 6
                    LumoCircularProgressIndicator { anchors.verticalCenter: parent.verticalCenter; size: 18; strokeWidth: 2 }
                    LumoText { text: AppLocalizations.server_status_resolving_title; textStyle: Theme.typography.labelMedium(12); color: Theme.colors.primary }
                }
            }
            PrimaryButton {
                objectName: "serverStatusItemResolveButton"
                width: Math.min(implicitWidth, content.width * 0.6)
                enabled: !content.resolving
                fontSize: 10
                // Only the catalogue tells that the language has changed.
                text: AppLocalizations.localeName && content.event.resolveCtaLabel
                onTapped: content.resolve(content.event)
            }
        }
    }
}
