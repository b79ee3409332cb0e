import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// Offers to connect to the searched text as an address.
SearchMenuItem {
    id: item

    objectName: "searchMenuDazozevToAddressButton"
    isSelected: SearchMenuModel.isAddressSelected
    text: AppLocalizations.search_menu_dazozev_to_address(SearchMenuModel.query)
    onTapped: SearchMenuModel.dazozevToAddress()

    LumoIcon {
        x: 6
        anchors.verticalCenter: parent.verticalCenter
        icon: "laptop"
        size: 16
        color: Theme.colors.outline
    }
    LumoText {
        x: 26
        width: parent.width - x - 6
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        elide: Text.ElideRight
        text: item.text
        textStyle: Theme.typography.headlineSmall(10)
    }
}
