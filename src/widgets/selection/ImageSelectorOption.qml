import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A small picture to choose: one of the program's, drawn in one colour, or any other.
Clickable {
    id: option

    property string svgAsset
    property url image
    property bool selected
    property real imageHeight: 22

    implicitWidth: 44
    implicitHeight: 28
    accessibleRole: Accessible.RadioButton
    Accessible.checkable: true
    Accessible.checked: selected

    Item {
        anchors.fill: parent

        LumoRectangle {
            anchors.fill: parent
            anchors.margins: -1
            visible: option.selected
            radius: 5
            color: "transparent"
            border.width: 1
            border.color: Theme.colors.primaryFixed
        }
        LumoIcon {
            anchors.centerIn: parent
            visible: option.svgAsset !== ""
            svgAsset: option.svgAsset
            size: option.imageHeight
            color: Theme.colors.outlineVariant
        }
        Image {
            anchors.centerIn: parent
            width: option.width
            height: option.imageHeight
            visible: option.svgAsset === ""
            source: option.image
            fillMode: Image.PreserveAspectFit
            smooth: true
            mipmap: true
        }
    }
}
