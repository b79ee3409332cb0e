import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// What the quick search found, six devices at a time, under the offer to take the text for an address.
Item {
    id: page

    Loader {
        id: address
        y: 8
        width: parent.width
        height: active ? 36 : 0
        active: SearchMenuModel.showDazozevToAddressItem
        sourceComponent: SearchMenuDazozevToAddressItem {}
    }

    PointHandler {
        onActiveChanged: SearchMenuModel.pages.setPressed(active)
    }
    Component.onDestruction: SearchMenuModel.pages.forgetPress()

    Grid {
        id: results

        readonly property real tileWidth: width / columns

        y: address.active ? 52 : 8
        width: parent.width
        columns: Math.max(1, Math.floor(width / 154))
        rowSpacing: 8

        Repeater {
            model: SearchMenuModel.pages.devices
            SearchMenuDevicePageItem {
                required property int index
                objectName: "searchMenuDeviceItem_" + index
                width: results.tileWidth
                height: 34
            }
        }
    }

    Item {
        anchors.bottom: parent.bottom
        width: parent.width
        height: 28

        TransparentTextButton {
            objectName: "viewInDeviceListButton"
            anchors.verticalCenter: parent.verticalCenter
            height: parent.height
            horizontalPadding: 8
            recorded: false
            text: AppLocalizations.search_menu_da_button
            textStyle: Theme.typography.labelSmall(10)
            onTapped: SearchMenuModel.viewInDeviceList()
        }
        ListPageIndicator {
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            pages: SearchMenuModel.pages
        }
    }
}
