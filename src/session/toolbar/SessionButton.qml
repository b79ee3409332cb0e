import QtQml

// One of the session's controls: what it is, whatever bar or menu shows it.
QtObject {
    // The automation key, and the name under which a press is recorded.
    property string key
    property string eventName
    property string label
    // The name of a glyph or, without one, of a picture.
    property string glyph
    property string svg
    property bool showArrow
    // One that is on or off, and shows it.
    property bool toggleable
    property bool selected
    // Whether the session offers it now.
    property bool isThere: true
    // An entry of the toolbar's menu, and no button.
    property bool inMenu

    // The file of its own menu, a CustomMenu, which a press opens and closes.
    property string menu
    // The file of what it lays over the desktop, and whether that is on show. An item is made anew each time and covers
    // only what it draws; a dialog shows and hides itself.
    property string layer
    // Such an item is typed into, so it takes the keyboard from the remote computer.
    property bool takesKeys
    property bool isLayerShown
    // Where that is, from the first time on.
    property QtObject place

    signal tapped
}
