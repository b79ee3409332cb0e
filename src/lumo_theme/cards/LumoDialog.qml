import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// The frame of a dialog, in the middle of its window. It closes on Escape; everything else its content decides.
T.Dialog {
    id: dialog

    parent: T.Overlay.overlay
    // By the implicit size: a popup that is moved while its window shrinks changes its real one.
    x: Math.round((parent.width - implicitWidth) / 2)
    y: Math.round((parent.height - implicitHeight) / 2)
    implicitWidth: Math.min(parent.width - 80, Math.max(280, implicitContentWidth + leftPadding + rightPadding))
    implicitHeight: Math.min(parent.height - 48, implicitContentHeight + topPadding + bottomPadding)
    padding: 24
    modal: true
    focus: true
    closePolicy: T.Popup.CloseOnEscape

    // While it fades, a second click must not answer it again.
    property Item shield
    onAboutToHide: shield = cover.createObject(contentItem.parent) as Item
    onAboutToShow: {
        if (!shield)
            return
        shield.visible = false
        shield.destroy()
    }

    Component {
        id: cover
        MouseArea {
            anchors.fill: parent
            z: 1
        }
    }

    background: LumoDialogBackground {}

    T.Overlay.modal: LumoDialogShade {}

    enter: Transition { NumberAnimation { property: "opacity"; from: 0; to: 1; duration: 100; easing.type: Easing.OutCubic } }
    exit: Transition { NumberAnimation { property: "opacity"; to: 0; duration: 100 } }
}
