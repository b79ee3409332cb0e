import QtQuick

// The menu of the item that this stands in, loaded when it's first wanted:
//
//     onTapped: menu.toggle()
//     LaterMenu { id: menu; file: "qrc:/Ostrane/Devices/ViewOptionMenu.qml" }
Loader {
    required property string file
    // What it needs besides.
    property var properties: ({})
    // Naming its type here would load it at once.
    readonly property var menu: item
    readonly property bool isOpen: menu !== null && menu.visible

    function toggle() {
        if (!item)
            setSource(file, Object.assign({parent: parent}, properties))
        menu.toggle()
    }
}
