import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice

Column {
    spacing: 8

    Row {
        width: parent.width
        spacing: 8

        IconWithBackground {
            icon: "lanConnect"
            tint: Theme.colorExt.blue
        }
        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x - (serverSwitch.visible ? serverSwitch.width + 8 : 0)
            elide: Text.ElideRight
            text: AppLocalizations.side_bar_quick_dazozev
            textStyle: Theme.typography.labelLarge(16)
        }
        // What the text below speaks of.
        MyDeviceSwitch {
            id: serverSwitch
            key: "codeDazozevInboundSwitch"
            anchors.verticalCenter: parent.verticalCenter
            visible: !MyDeviceModel.isOn || isBusy
        }
    }
    LumoText {
        objectName: "codeDazozevInboundDescription"
        width: parent.width
        wrapMode: Text.Wrap
        text: CodeDazozevAccess.isListening ? AppLocalizations.code_dazozev_on_desc : AppLocalizations.code_dazozev_off_desc
        textStyle: Theme.typography.headlineSmall()
    }
}
