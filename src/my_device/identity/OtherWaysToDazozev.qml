import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// The other addresses of this computer, to be passed on.
CollapsibleDecoratedBox {
    title: AppLocalizations.my_device_other_ways_to_dazozev
    collapsed: false

    TextEdit {
        readonly property bool visualFocus: activeFocus

        objectName: "myDeviceOtherWays"
        width: parent.width
        readOnly: true
        selectByMouse: true
        activeFocusOnTab: true
        wrapMode: TextEdit.WrapAnywhere
        textFormat: TextEdit.PlainText
        text: MyDeviceOtherWaysToDazozevModel.text
        font: Theme.typography.headlineSmall(12).font
        color: Theme.colors.onSurface
        selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
        selectedTextColor: color
        Accessible.name: AppLocalizations.my_device_other_ways_to_dazozev
    }
}
