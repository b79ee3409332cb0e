import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// A small button of a device. Until `active` says that the pointer or the keyboard is near it's a mere picture, which
// only a finger can press: there are many of them.
Item {
    id: button

    property string icon
    property string text
    // What a press is recorded as; without it none is.
    property string eventName: objectName
    property real iconSize: 15
    property bool padded
    property bool highlighted
    property bool active

    signal tapped()

    implicitWidth: iconSize + (padded ? 8 : 0)
    implicitHeight: implicitWidth
    Accessible.role: Accessible.Button
    Accessible.name: text
    Accessible.onPressAction: tapped()

    Rectangle {
        anchors.fill: parent
        visible: button.highlighted || button.active
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, (press.item as Clickable)?.hovered ? 0x40 : button.highlighted ? 0x1A : 0)
    }

    LumoIcon {
        anchors.centerIn: parent
        icon: button.icon
        size: button.iconSize
        color: Theme.colors.primaryContainer
    }

    TapHandler {
        // The finger itself can bring the pointer near, and still means this button.
        enabled: pressed || !button.active
        acceptedDevices: PointerDevice.TouchScreen
        onTapped: Analytics.press(button, button.eventName, "", () => button.tapped())
    }

    Loader {
        id: press
        anchors.fill: parent
        active: button.active
        sourceComponent: Clickable {
            eventName: button.eventName
            tooltip: button.text
            // The keyboard has its own way to what it does.
            focusPolicy: Qt.NoFocus
            Accessible.ignored: true
            onTapped: button.tapped()
        }
    }
}
