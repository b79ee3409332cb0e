import QtQuick

// What lies between a dialog and the window behind it.
Rectangle {
    color: Qt.rgba(0, 0, 0, 0.54)
}
