import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// Says why some of the settings above it can't be changed.
Rectangle {
    id: banner

    required property bool shown

    objectName: "settingsPolicyLockedBanner"
    visible: shown
    height: shown ? 32 : 0
    color: Theme.colors.surfaceContainerHigh

    Row {
        x: 12
        anchors.verticalCenter: parent.verticalCenter
        spacing: 10

        LumoIcon {
            anchors.verticalCenter: parent.verticalCenter
            icon: "lock"
            size: 14
            color: Theme.colors.outline
        }
        LumoText {
            width: Math.min(implicitWidth, banner.width - 48)
            elide: Text.ElideRight
            text: AppLocalizations.policy_locked_banner
            textStyle: Theme.typography.labelSmall(11)
            color: Theme.colors.outline
        }
    }
}
