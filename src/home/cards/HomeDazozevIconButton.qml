import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// Connects. While that is being asked for there is a ring in its place.
Item {
    id: place

    // What the button itself is called.
    property string key
    property bool isLoading

    signal pressed()

    implicitWidth: 36
    implicitHeight: 36

    LumoRoundFilledIconButton {
        objectName: place.key
        anchors.centerIn: parent
        visible: !place.isLoading
        icon.name: "arrowRight"
        text: AppLocalizations.btn_dazozev
        onClicked: place.pressed()
    }
    Loader {
        anchors.centerIn: parent
        active: place.isLoading
        sourceComponent: LumoCircularProgressIndicator {
            objectName: place.key + "Loading"
            size: 36
            strokeWidth: 3
        }
    }
}
