import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session

// The session's controls, in a bar above the desktop. Those that a session doesn't offer take no room.
Rectangle {
    id: bar

    required property SessionButtons controls

    objectName: "sessionToolbarPinned"
    implicitHeight: 30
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

    // In the middle of what the others leave. In a narrow window the wheel and a drag bring the rest of them.
    Flickable {
        id: strip
        anchors.left: more.right
        anchors.right: pin.left
        height: parent.height
        contentWidth: row.width
        interactive: contentWidth > width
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
                    active: modelData.isThere
                    visible: active
                    sourceComponent: ToolbarButton { modelData: place.modelData }
                }
            }
        }

        WheelHandler {
            enabled: strip.interactive
            onWheel: event => strip.contentX = Math.max(0, Math.min(strip.contentWidth - strip.width, strip.contentX - event.angleDelta.y / 2))
        }
    }

    ToolbarButton {
        id: pin
        anchors.right: parent.right
        height: parent.height
        modelData: bar.controls.pin
    }
}
