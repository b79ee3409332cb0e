import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// Connects. While that is being asked for there is a ring in its place.
Item {
    id: place

    // What the button itself is called.
    property string key
    property string ringKey
    property bool isLoading
    property alias recorded: button.recorded
    // Which computer it is, for those who can't see it.
    property string target

    signal pressed()

    implicitWidth: 36
    implicitHeight: 36

    LumoRoundFilledIconButton {
        id: button
        objectName: place.key
        anchors.centerIn: parent
        visible: !place.isLoading
        icon.name: "arrowRight"
        text: AppLocalizations.btn_dazozev
        Accessible.name: place.target ? text + " " + place.target : text
        onClicked: place.pressed()
    }
    Loader {
        anchors.centerIn: parent
        active: place.isLoading
        sourceComponent: LumoCircularProgressIndicator {
            objectName: place.ringKey
            size: 36
            strokeWidth: 3
        }
    }
}
