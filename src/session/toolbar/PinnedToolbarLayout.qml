import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session

// The session's controls, in a bar above the desktop. Those that a session doesn't offer take no room.
Rectangle {
    objectName: "sessionToolbarPinned"
    implicitHeight: 30
    visible: width > 1
    color: Theme.blend(Theme.alpha(Theme.colors.surfaceContainerLowest, 230), "black")

    LumoPicture {
        id: logo
        x: 8
        anchors.verticalCenter: parent.verticalCenter
        name: "icn_ostr_logo"
        pictureWidth: 18
    }

    // In the middle of what the others leave.
    Row {
        readonly property real start: logo.x + logo.width + 16
        x: Math.max(start, (start + parent.width - width) / 2)
        height: parent.height

        Repeater {
            model: SessionButtons.all
            delegate: ToolbarButton { height: parent?.height ?? 0 }
        }
    }
}
