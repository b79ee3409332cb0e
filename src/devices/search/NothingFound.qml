import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// The search has no answer, and its text can't be an address either.
Column {
    LumoPicture {
        anchors.horizontalCenter: parent.horizontalCenter
        width: 120
        height: 140
        name: "search_no_servers"
    }

    LumoText {
        objectName: "searchNothingFound"
        anchors.horizontalCenter: parent.horizontalCenter
        color: Theme.colors.outline
        text: AppLocalizations.search_menu_no_devices
    }
}
