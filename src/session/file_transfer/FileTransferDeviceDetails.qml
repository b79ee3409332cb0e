import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Whose files a pane shows.
LumoRectangle {
    id: card

    required property string deviceName
    required property bool isLocal

    implicitHeight: 56
    radius: 4
    color: "transparent"
    border.width: 1
    border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)

    LumoIcon {
        x: 8 + (52.5 - width) / 2
        anchors.verticalCenter: parent.verticalCenter
        icon: "desktopClassic"
        size: 35
        color: Theme.colors.outlineVariant
    }

    Column {
        x: 68.5
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x - 8

        OverflowText {
            width: parent.width
            text: card.deviceName
            textStyle: Theme.typography.labelLarge(12)
        }
        LumoText {
            text: card.isLocal ? AppLocalizations.file_manager_local : AppLocalizations.file_manager_remote
            textStyle: Theme.typography.headlineSmall(10)
            color: Theme.colors.outline
        }
    }
}
