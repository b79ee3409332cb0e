import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// Connects. While that is being asked for there is a ring in its place.
Item {
    id: button

    property string key
    property bool isLoading

    signal pressed()

    implicitWidth: 36
    implicitHeight: 36

    LumoRoundFilledIconButton {
        objectName: button.key
        anchors.centerIn: parent
        visible: !button.isLoading
        icon.name: "arrowRight"
        text: AppLocalizations.btn_dazozev
        onClicked: button.pressed()
    }
    Loader {
        anchors.fill: parent
        active: button.isLoading
        sourceComponent: LumoCircularProgressIndicator {
            objectName: button.key + "Loading"
            size: 36
            strokeWidth: 3
        }
    }
}
