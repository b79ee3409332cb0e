import QtQuick

// What is in it stands under each other, in a list that is never wider than `maxWidth`.
Column {
    property real maxWidth: 780

    width: Math.min(parent ? parent.width : maxWidth, maxWidth)
}
