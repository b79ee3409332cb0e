import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme

// A device's screen as it was, or a drawing of the kind of device.
Item {
    id: picture

    property deviceViewModel device
    // Of the drawing.
    property size drawingSize
    property color drawingColor
    readonly property string source: device.selectedPreview === DeviceScreenPreview.Thumbnail ? device.thumbnail.source : ""

    Image {
        anchors.centerIn: parent
        // Never larger than it is.
        width: Math.min(implicitWidth, parent.width)
        height: Math.min(implicitHeight, parent.height)
        visible: picture.source !== ""
        fillMode: Image.PreserveAspectFit
        source: picture.source
        sourceSize.width: picture.width
        sourceSize.height: picture.height
    }

    LumoIcon {
        anchors.centerIn: parent
        visible: picture.source === ""
        svgAsset: ["icn_server_list", "thumbnail_desktop", "thumbnail_phone", "thumbnail_laptop"][picture.device.selectedPreview]
        size: picture.drawingSize.height
        color: picture.drawingColor
    }
}
