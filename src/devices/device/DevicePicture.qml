import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme

// A device's screen as it was, or a drawing of the kind of device.
Item {
    id: picture

    property deviceViewModel device
    property alias drawingSize: drawing.size
    property alias drawingColor: drawing.color
    readonly property string screen: device.selectedPreview === DeviceScreenPreview.Thumbnail ? device.thumbnail.source : ""

    Image {
        anchors.centerIn: parent
        // Never larger than it is.
        width: Math.min(implicitWidth, parent.width)
        height: Math.min(implicitHeight, parent.height)
        visible: picture.screen !== ""
        fillMode: Image.PreserveAspectFit
        source: picture.screen
        sourceSize.width: picture.width
        sourceSize.height: picture.height
    }

    LumoIcon {
        id: drawing
        anchors.centerIn: parent
        visible: picture.screen === ""
        svgAsset: ["icn_server_list", "thumbnail_desktop", "thumbnail_phone", "thumbnail_laptop"][picture.device.selectedPreview]
    }
}
