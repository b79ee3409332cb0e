import QtQuick
import Ostrane.Session

// All that a session lays over the remote desktop: the toolbar, pinned or floating, and what its controls show.
Item {
    id: page

    // How much of the window the pinned toolbar has for itself.
    required property real toolbarHeight

    SessionButtons { id: offered }

    Loader {
        objectName: "sessionToolbar"
        width: parent.width
        height: page.toolbarHeight || parent.height
        visible: active
        active: DesktopCanvasModel.hasTexture
        sourceComponent: DesktopPageModel.pinned ? pinned : floating
    }
    Component {
        id: pinned
        PinnedToolbarLayout { controls: offered }
    }
    Component {
        id: floating
        UnpinnedToolbarLayout { controls: offered }
    }

    Item {
        id: desktop
        y: page.toolbarHeight
        width: parent.width
        height: parent.height - y

        Repeater {
            model: offered.all
            delegate: Loader {
                id: layer

                required property SessionButton modelData
                // The page can come back from behind a prompt with something still open.
                readonly property bool isWanted: modelData.isLayerShown

                anchors.fill: parent
                // What is being typed into is in sight.
                z: activeFocus ? 1 : 0
                onIsWantedChanged: {
                    if (isWanted && !item)
                        setSource(modelData.layer, {parent: layer})
                    else if (!isWanted && item as Item)
                        source = ""
                }
            }
        }
    }
}
