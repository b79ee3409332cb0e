import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

Column {
    spacing: 8

    LumoPicture {
        anchors.horizontalCenter: parent.horizontalCenter
        name: "no_notifications"
        pictureWidth: 120
    }
    LumoText {
        anchors.horizontalCenter: parent.horizontalCenter
        text: AppLocalizations.no_notifications
        textStyle: Theme.typography.labelSmall(11)
        color: Theme.colors.outline
    }
}
