import QtQuick
import Ostrane.L10n
import Ostrane.MyDevice
import Ostrane.Shell
import Ostrane.Widgets

// What switching this computer's server has to ask and to tell, wherever it was switched.
Item {
    id: notices

    function tell(text: string) {
        MessageDialogs.show(notices, {type: MessageType.Error, message: text})
    }

    Loader {
        active: FeatureFlags.hasInbound
        sourceComponent: Item {
            readonly property bool asksToStop: MyDeviceModel.asksToStop

            onAsksToStopChanged: if (asksToStop) Dialogs.open(Qt.resolvedUrl("MyDeviceStopWarningDialog.qml"))

            Connections {
                target: MyDeviceModel
                function onFailedToStart() { notices.tell(AppLocalizations.my_device_failed_to_start) }
                function onFailedToStop() { notices.tell(AppLocalizations.my_device_failed_to_stop) }
            }
        }
    }
}
