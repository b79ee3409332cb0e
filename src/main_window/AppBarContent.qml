import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.Devices
import Ostrane.Home
import Ostrane.MainWindow
import Ostrane.Notifications
import Ostrane.SignIn

// What stands in the app bar: the search field, the bell and the account. While the user searches, there is a panel with
// what was found. It opens around the field, which stays where it is and keeps its focus.
FocusScope {
    FocusScope {
        id: search

        // Where the app bar begins.
        readonly property real barStart: SideBarViewModel.width
        // Null while a menu has it, or another window.
        readonly property Item keyboard: T.Overlay.overlay?.visible ? null : Window.activeFocusItem

        z: 1
        anchors.fill: parent
        focus: true
        visible: ObConnsModel.enabled
        // The field is as new as the account. What the last one looked for goes with it.
        Component.onCompleted: SearchMenuModel.searchText = ""
        onKeyboardChanged: if (keyboard && !activeFocus && SearchMenuModel.isMenuShown) SearchMenuModel.hideSearchMenu()

        // A click beside the panel closes it and does nothing else.
        Loader {
            anchors.fill: parent
            active: panel.active
            sourceComponent: MouseArea {
                hoverEnabled: true
                acceptedButtons: Qt.AllButtons
                onPressed: SearchMenuModel.hideSearchMenu()
                onWheel: wheel => wheel.accepted = true
            }
        }

        Loader {
            id: panel

            x: search.barStart - 1
            width: 403
            height: SearchMenuModel.showDazozevToAddressItem ? 301 : 257
            active: search.visible && SearchMenuModel.isMenuShown
            source: "qrc:/Ostrane/Devices/SearchPanel.qml"
            Keys.onEscapePressed: {
                field.forceActiveFocus()
                SearchMenuModel.hideSearchMenu()
            }
        }

        DevicesSearchBar {
            id: field
            x: search.barStart + 24
            y: 12
            typingArea: panel.item as Item
        }
    }

    Row {
        anchors.right: parent.right
        anchors.rightMargin: 24
        height: 65
        spacing: 16

        NotificationBell { anchors.verticalCenter: parent.verticalCenter }
        Loader {
            anchors.verticalCenter: parent.verticalCenter
            active: SignInModel.isSignedIn
            visible: active
            sourceComponent: AccountButton {}
        }
        Loader {
            anchors.verticalCenter: parent.verticalCenter
            active: !SignInModel.isSignedIn
            visible: active
            sourceComponent: SignInButton {}
        }
    }

    // Points at a button of the devices page.
    Loader {
        x: parent.width - width - 140
        y: 125
        active: AddDeviceHint.shown
        sourceComponent: InviteTooltip {}
    }
}
