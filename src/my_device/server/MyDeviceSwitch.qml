import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice

// Lets others connect to this computer or not. While that changes there is a ring in its place.
Item {
    id: control

    // The switch's automation key.
    property string key
    readonly property bool isBusy: MyDeviceModel.isBusy

    implicitWidth: 42
    implicitHeight: 26

    LumoSwitch {
        id: knob
        objectName: control.key
        anchors.centerIn: parent
        share: 0.8
        visible: !control.isBusy
        value: MyDeviceModel.isOn
        Accessible.name: AppLocalizations.my_device_turn_device_off_tooltip
        onToggled: MyDeviceModel.toggleMyDevice()
        onHoveredChanged: LumoTooltips.toggle(knob, AppLocalizations.my_device_turn_device_off_tooltip, hovered)
    }
    Loader {
        objectName: control.key + "Loading"
        anchors.centerIn: parent
        active: control.isBusy
        sourceComponent: LumoCircularProgressIndicator { size: 26 }
    }
}
