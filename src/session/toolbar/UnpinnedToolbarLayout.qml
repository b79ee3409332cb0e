import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell

// The session's controls, out of the way: a button that is dragged to any place over the desktop, and unfolds them.
PressRegion {
    id: toolbar

    required property SessionButtons controls
    readonly property point place: UnpinnedToolbarModel.position

    objectName: "sessionToolbarUnpinned"
    onWidthChanged: UnpinnedToolbarModel.fitInto(Qt.size(width, height))
    onHeightChanged: UnpinnedToolbarModel.fitInto(Qt.size(width, height))
    onPressedElsewhere: UnpinnedToolbarModel.fold()
    // Its pin lies in the unfolded bar, so that is how it was left.
    Component.onCompleted: UnpinnedToolbarModel.fold()

    MouseArea {
        id: face

        property point grip

        objectName: "unpinnedTappableFabKey"
        x: toolbar.place.x
        y: toolbar.place.y
        width: 50
        height: 50
        // The others, and the wheel, are not for what lies beneath.
        acceptedButtons: Qt.AllButtons
        hoverEnabled: true
        cursorShape: Qt.PointingHandCursor
        Accessible.role: Accessible.Button
        Accessible.name: AppLocalizations.session_toolbar_menu
        Accessible.onPressAction: UnpinnedToolbarModel.toggle()
        onWheel: wheel => wheel.accepted = true
        onPressed: mouse => grip = Qt.point(mouse.x, mouse.y)
        onPositionChanged: mouse => {
            if (mouse.buttons & Qt.LeftButton)
                UnpinnedToolbarModel.drag(Qt.point(x + mouse.x - grip.x, y + mouse.y - grip.y))
        }
        onReleased: UnpinnedToolbarModel.drop()
        onCanceled: UnpinnedToolbarModel.drop()
        onClicked: mouse => {
            if (mouse.button === Qt.LeftButton)
                UnpinnedToolbarModel.toggle()
        }
        // Otherwise the second click would fold what the first has unfolded.
        onDoubleClicked: mouse => mouse.accepted = true

        LumoPicture {
            name: !UnpinnedToolbarModel.isUnfolded ? "icn_ostr_logo"
                  : UnpinnedToolbarModel.unfoldsDown ? "icn_unpinned_toolbar" : "icn_unpinned_toolbar_bottom"
            pictureWidth: 50
        }
    }

    Loader {
        id: unfolded

        readonly property bool isBelow: UnpinnedToolbarModel.unfoldsDown
        readonly property real room: (isBelow ? toolbar.height - toolbar.place.y - face.height : toolbar.place.y) - 4

        x: Math.max(0, Math.min(toolbar.place.x + 10, toolbar.width - width - 4))
        y: isBelow ? toolbar.place.y + face.height : toolbar.place.y - height
        active: UnpinnedToolbarModel.isUnfolded
        sourceComponent: UnpinnedToolbarMenu {
            controls: toolbar.controls
            unfoldsDown: unfolded.isBelow
            maximumHeight: unfolded.room
        }
    }
}
