import QtQuick
import Ostrane.L10n
import Ostrane.Shell
import Ostrane.Widgets

// Shows what the shell's services have to tell people. The main window has one.
Item {
    id: notices

    Connections {
        target: DazozevToDeviceService
        function onShowSelfDazozevionError() {
            MessageDialogs.show(notices, {type: MessageType.Error, message: AppLocalizations.block_self_dazozev})
        }
    }

    Connections {
        target: UriDazozevService
        function onShowAccessDeniedError() {
            MessageDialogs.show(notices, {type: MessageType.Error, message: AppLocalizations.uri_access_denied})
        }
    }
}
