import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// In place of the rows, when the search finds none.
Column {
    anchors.centerIn: parent
    width: parent.width
    spacing: 8

    LumoPicture {
        anchors.horizontalCenter: parent.horizontalCenter
        pictureHeight: 120
        name: "search_no_servers"
    }
    LumoText {
        objectName: "sideBarNoResults"
        width: parent.width
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        textStyle: Theme.typography.labelSmall(12)
        color: Theme.colors.outline
        text: AppLocalizations.search_menu_no_devices
    }
}
