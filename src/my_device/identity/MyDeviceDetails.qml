import QtQuick
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Shell
import Ostrane.Widgets

// This computer's name, and what the host says about it.
LumoOutlinedCard {
    contentItem: Item {
        implicitHeight: Math.max(60, texts.height)

        LumoIcon {
            x: 10
            y: 10
            icon: "desktopClassic"
            size: 40
            color: Theme.alpha(Theme.colors.outlineVariant, 0x66)
        }
        Column {
            id: texts

            x: 72
            width: parent.width - x

            OverflowText {
                objectName: "myDeviceName"
                width: parent.width
                text: MyDeviceDetailsModel.deviceName
                textStyle: Theme.typography.labelLarge(14)
            }
            HtmlText {
                objectName: "myDeviceDetailsText"
                width: parent.width
                wrapMode: Text.Wrap
                html: MyDeviceDetailsModel.detailsHtml
                textStyle: Theme.typography.headlineSmall(10)
                onLinkPressed: address => PortalModel.openUrl(address)
            }
        }
    }
}
