import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session

// The session's controls, in a bar above the desktop. Those that a session doesn't offer take no room.
Rectangle {
    id: bar

    required property SessionButtons controls

    objectName: "sessionToolbarPinned"
    visible: width > 1
    color: Theme.blend(Theme.alpha(Theme.colors.surfaceContainerLowest, 230), "black")

    LumoIcon {
        id: logo
        x: 8
        anchors.verticalCenter: parent.verticalCenter
        svgAsset: "icn_ostr_logo"
        hasOwnColors: true
        size: 18
    }
    ToolbarButton {
        id: more
        anchors.left: logo.right
        height: parent.height
        modelData: bar.controls.more
        menuProperties: ({controls: bar.controls})
    }

    // Beside an end of the strip beyond which there is more.
    component Further: MouseArea {
        id: further

        property int direction

        objectName: direction < 0 ? "sessionToolbarBack" : "sessionToolbarFurther"
        width: 18
        height: parent.height
        onClicked: strip.move(direction * Math.max(34, strip.width - 34))

        LumoIcon {
            anchors.centerIn: parent
            icon: further.direction < 0 ? "chevronLeft" : "chevronRight"
            size: 18
            color: Theme.colors.outline
        }
    }

    // In the middle of what the others leave. In a narrow window the wheel and a drag bring the rest of them.
    Flickable {
        id: strip

        readonly property bool isTooNarrow: contentWidth > pin.x - more.x - more.width
        readonly property real furthest: Math.max(0, contentWidth - width)
        function move(by: real) { contentX = Math.max(0, Math.min(furthest, contentX + by)) }

        anchors.left: more.right
        anchors.right: pin.left
        anchors.leftMargin: isTooNarrow ? 18 : 0
        anchors.rightMargin: anchors.leftMargin
        height: parent.height
        contentWidth: row.width
        interactive: isTooNarrow
        clip: interactive
        boundsBehavior: Flickable.StopAtBounds

        Row {
            id: row
            x: Math.max(0, Math.round((strip.width - width) / 2))
            height: strip.height

            Repeater {
                model: bar.controls.buttons
                // Those that a session doesn't offer cost next to nothing.
                delegate: Loader {
                    id: place
                    required property SessionButton modelData
                    height: row.height
                    active: modelData.isThere
                    visible: active
                    sourceComponent: ToolbarButton { modelData: place.modelData }
                }
            }
        }

        WheelHandler {
            enabled: strip.interactive
            onWheel: event => strip.move(-event.angleDelta.y / 2)
        }
    }
    Further {
        anchors.right: strip.left
        direction: -1
        visible: strip.contentX > 0
    }
    Further {
        anchors.left: strip.right
        direction: 1
        visible: strip.contentX < strip.furthest
    }

    ToolbarButton {
        id: pin
        anchors.right: parent.right
        height: parent.height
        modelData: bar.controls.pin
    }
}
