import QtQuick
import Ostrane.LumoTheme

// Rows of settings under each other, with a line between them.
LumoDecoratedBox {
    id: card

    default property alias rows: column.data

    width: parent ? parent.width : implicitWidth
    padding: 0

    contentItem: Column {
        id: column
    }
}
