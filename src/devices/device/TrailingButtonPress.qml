import QtQuick
import Ostrane.Widgets

// Makes a device's small button one to press.
Clickable {
    anchors.fill: parent
    // The keyboard has its own way to what it does.
    focusPolicy: Qt.NoFocus
    Accessible.ignored: true
}
