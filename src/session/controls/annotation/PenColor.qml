import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// A colour to draw in.
Clickable {
    id: pen

    required property int index
    required property color modelData
    readonly property bool isCurrent: modelData === AnnotationModel.color

    // The host's own colour may be one of the others.
    objectName: "colorRadio:" + index
    // #ffdf8577 is ffdf8577, and opaque colours are written without their ff.
    eventName: "annotationColor-" + (modelData.toString().length === 7 ? "ff" : "") + modelData.toString().substring(1)
    width: 28
    height: 28
    focusPolicy: Qt.NoFocus
    accessibleRole: Accessible.RadioButton
    Accessible.name: modelData.toString()
    Accessible.checkable: true
    Accessible.checked: isCurrent
    onTapped: AnnotationModel.setPenColor(modelData)

    LumoRectangle {
        anchors.fill: parent
        radius: 14
        color: "transparent"
        border.width: pen.isCurrent ? 2 : 0
        border.color: Theme.colors.onSurface

        LumoRectangle {
            anchors.centerIn: parent
            width: 20
            height: 20
            radius: 10
            color: pen.modelData
        }
    }
}
