import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

Column {
    id: content

    required property notificationData event

    signal resolve(event: notificationData)

    objectName: "notificationItemContent"
    spacing: 12

    LumoText {
        objectName: "notificationItemDescription"
        width: parent.width
        visible: text !== ""
        wrapMode: Text.Wrap
        text: content.event.desc
        textStyle: Theme.typography.bodySmall(12)
    }

    LumoRectangle {
        width: parent.width
        height: 1
        visible: solution.visible
        color: Theme.alpha(Theme.colors.outlineVariant, 61)
    }

    LumoText {
        id: solution
        objectName: "notificationItemSolution"
        width: parent.width
        visible: text !== ""
        wrapMode: Text.Wrap
        text: content.event.solution
        textStyle: Theme.typography.bodySmall(12)
    }

    PrimaryButton {
        objectName: "notificationItemResolveButton"
        anchors.right: parent.right
        visible: content.event.recovery !== NotificationRecovery.None
        fontSize: 10
        // Only the catalogue tells that the language has changed.
        text: AppLocalizations.localeName && content.event.resolveText
        onTapped: content.resolve(content.event)
    }
}
