import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// How the devices' table is shown.
Row {
    id: controls

    // The bar that they stand in has no room for more than the controls themselves.
    property bool isNarrow

    spacing: 8

    LumoText {
        height: 25
        visible: !controls.isNarrow
        verticalAlignment: Text.AlignVCenter
        text: AppLocalizations.da_menu_list_items
        textStyle: Theme.typography.headlineSmall(10)
        color: Theme.colors.outline
    }
    DevicePerPageSelector {}
    ListSectionOptions {}
    ViewOptionSelector {}
}
