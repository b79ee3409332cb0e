import Ostrane.LumoTheme
import Ostrane.Settings

// Sets the password of one user, and is accepted once the host has stored it.
LumoDialog {
    id: dialog

    property alias index: view.index
    property alias person: view.person

    implicitWidth: parent.width
    implicitHeight: parent.height
    padding: 0

    contentItem: DevicePasswordView {
        id: view
        onFinished: isSet => {
            if (isSet)
                dialog.accept()
            else
                dialog.reject()
        }
    }
}
