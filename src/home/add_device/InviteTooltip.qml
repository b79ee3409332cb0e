import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Shows people with an empty list where to add a computer. Its arrow points at the button.
Item {
    objectName: "inviteTooltip"
    width: 256
    height: box.height

    Rectangle {
        x: 238
        y: 12
        width: 14
        height: 14
        rotation: 45
        color: Theme.colors.primaryContainer
    }
    Rectangle {
        id: box
        width: 246
        height: column.height + 20
        radius: 4
        color: Theme.colors.primaryContainer

        Column {
            id: column
            x: 10
            y: 10
            width: parent.width - 20

            LumoPicture {
                name: "tip_da_1"
                pictureWidth: 226
            }
            LumoText {
                width: parent.width
                topPadding: 10
                bottomPadding: 10
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_tooltip_title
                textStyle: Theme.typography.labelLarge(10)
                color: Theme.colors.onPrimaryContainer
            }
            LumoText {
                width: parent.width
                bottomPadding: 8
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_tooltip
                textStyle: Theme.typography.labelSmall(8)
                color: Theme.colors.onPrimaryContainer
            }
            AppButton {
                objectName: "inviteTooltipCloseButton"
                anchors.right: parent.right
                height: 18
                minimumWidth: 40
                horizontalPadding: 8
                text: AppLocalizations.btn_close
                textStyle: Theme.typography.labelLarge(8)
                foregroundColor: Theme.colors.onPrimaryContainer
                backgroundColor: Theme.alpha(Theme.colors.onPrimaryContainer, 92)
                onTapped: AddDeviceHint.close()
            }
        }
    }
}
