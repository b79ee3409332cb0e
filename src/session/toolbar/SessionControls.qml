import QtQuick
import Ostrane.Session

// All that a session lays over the remote desktop: the toolbar, pinned or floating, and what its controls show.
Item {
    id: page

    // How much of the window the pinned toolbar has for itself.
    required property real toolbarHeight

    // Something has come that people type into, and the remote computer has the keyboard.
    signal keyboardWanted()

    SessionButtons { id: offered }

    Loader {
        // Only the one that is wanted is loaded.
        readonly property string layout: DesktopPageModel.pinned ? "PinnedToolbarLayout.qml" : "UnpinnedToolbarLayout.qml"

        objectName: "sessionToolbar"
        width: parent.width
        height: page.toolbarHeight || parent.height
        visible: active
        active: DesktopCanvasModel.hasTexture
        onLayoutChanged: setSource(layout, {controls: offered})
    }

    Item {
        id: desktop
        y: page.toolbarHeight
        width: parent.width
        height: parent.height - y
    }
    Component {
        id: place
        Loader {
            required property SessionButton control
            // In the order of the controls, whichever was shown first.
            required property int level
            readonly property bool isWanted: control.isLayerShown

            anchors.fill: parent
            // What is being typed into is in sight.
            z: activeFocus ? offered.all.length : level
            onIsWantedChanged: {
                if (isWanted && !item)
                    setSource(control.layer, {parent: this})
                else if (!isWanted && item as Item)
                    source = ""
            }
            onLoaded: {
                // Whoever comes back to the window finds the keyboard where they have left it.
                if (control.takesKeys && DesktopWindowModel.isFocused) {
                    focus = true
                    page.keyboardWanted()
                }
            }
        }
    }

    // Most of what the controls can lay over the desktop is never shown.
    function makePlace(level: int) {
        const control = offered.all[level]
        if (control.isLayerShown && !control.place)
            control.place = place.createObject(desktop, {control: control, level: level})
    }
    Component.onCompleted: {
        for (let i = 0; i < offered.all.length; ++i) {
            offered.all[i].isLayerShownChanged.connect(() => makePlace(i))
            // The page can come back from behind a prompt with something still open.
            makePlace(i)
        }
    }
}
