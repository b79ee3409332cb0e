import QtQuick
import QtQuick.Templates as T

// A button without a look. A click leaves the focus where it is.
T.Button {
    focusPolicy: Qt.TabFocus
    hoverEnabled: true
}
