import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The search field of a side column, without an outline.
LUMOTextField {
    id: bar

    property bool showClearButton
    property real iconSize: 12

    boxHeight: 32
    textStyle: Theme.typography.bodySmall()
    color: Theme.colors.outline
    cursorColor: Theme.colors.primaryContainer
    fillColor: Theme.alpha(Theme.colors.surfaceContainer, 0xB3)
    outlineWidth: 0
    horizontalContentPadding: 0
    maximumLength: 64000
    input.objectName: objectName !== "" ? objectName + "Searchbar" : ""
    input.onPressed: Analytics.pressUnfiltered("", objectName, null)

    prefixIcon: Item {
        width: 28
        height: bar.height
        LumoIcon {
            anchors.centerIn: parent
            icon: "magnify"
            size: bar.iconSize
            color: Theme.colors.outline
        }
    }
    suffixIcon: showClearButton ? clear : null

    LumoFieldButton {
        id: clear
        visible: bar.showClearButton
        anchors.verticalCenter: parent.verticalCenter
        padding: 8
        size: bar.iconSize
        icon.name: "close"
        color: Theme.colors.outline
        text: AppLocalizations.btn_close
        onClicked: bar.input.clear()
    }
}
