import QtQuick
import Ostrane.Account
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.MyDevice
import Ostrane.Notifications
import Ostrane.Widgets

// What the main window has to tell people, wherever they are. It comes with the window, so each dialog is loaded only for
// what it says.
Item {
    id: notices

    NoticeDialogs {}
    FileDialogs {}
    HostMessageBoxes {}
    MasterPasswordDialogs {}
    CodeDazozevNotices {}
    MyDeviceNotices {}

    Loader {
        // It can be wanted before these notices are in their window, where no dialog would open.
        active: SignInModel.kelPasswordWanted && notices.Window.window !== null
        source: "qrc:/Ostrane/SignIn/KelPasswordDialog.qml"
        onLoaded: item.visible = true
    }

    Loader {
        active: SignInModel.hasAutoSignInError
        sourceComponent: Item {
            id: failure
            Component.onCompleted: MessageDialogs.show(failure, {type: MessageType.Error, message: AppLocalizations.sign_in_page_auto_sign_in_error},
                                                       () => SignInModel.autoSignInErrorClosed())
        }
    }
}
