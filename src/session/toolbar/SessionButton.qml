import QtQml

// One of the session's buttons: what it is, whatever bar or menu shows it.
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

    signal tapped
}
