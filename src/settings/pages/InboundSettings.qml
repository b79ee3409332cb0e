import QtQuick
import Ostrane.L10n
import Ostrane.MyDevice
import Ostrane.Settings

// How others connect to this computer. Its server has to run before anything of it can be set.
SettingsView {
    title: AppLocalizations.inbound_settings_title
    type: SettingsType.Inbound
    repository: SettingsStores.server
    requests: InboundSettingsModel
    loading: Component { MyDeviceLoadingScreen {} }
    cover: MyDeviceModel.isStarting ? loading : MyDeviceModel.isOn ? null : off

    Component {
        id: off
        MyDeviceOff {}
    }
}
