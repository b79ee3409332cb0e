import QtQuick
import Ostrane.LumoTheme

// The label of an outlined field: in its middle while it is empty, otherwise in a gap of its outline.
Item {
    id: holder

    required property var owner
    property real radius: Theme.input.radius
    property var restingStyle: Theme.textStyles.bodyLarge
    property var floatingStyle: Theme.textStyles.bodySmall
    property color color: owner.hasError ? Theme.colors.error
                        : !owner.labelFloats ? Theme.colors.onSurfaceVariant
                        : owner.activeFocus ? Theme.colors.primary : Theme.colors.onSurfaceVariant
    readonly property real gapStart: owner.horizontalContentPadding - 4
    readonly property real gapEnd: gapStart + Math.round(label.implicitWidth) + 8

    // The outline in three pieces: before the gap, after it, and the lower edge under it. They overlap, and reach beyond the
    // field: on a fine screen a cut can take a pixel more.
    component Piece: Item {
        id: piece
        y: -1
        height: holder.height + 1 - y
        clip: true
        visible: holder.owner.labelFloats

        LumoRectangle {
            x: -piece.x
            y: -piece.y
            width: holder.width
            height: holder.height
            radius: holder.radius
            color: "transparent"
            border.width: holder.owner.outlineWidth
            border.color: holder.owner.outlineColor
        }
    }

    Piece { x: -1; width: holder.gapStart - x }
    Piece { x: holder.gapEnd; width: Math.max(0, holder.width + 1 - x) }
    Piece { x: holder.gapStart - 1; width: holder.gapEnd + 1 - x; y: holder.height / 2 }

    LumoText {
        id: label
        x: holder.owner.horizontalContentPadding
        y: holder.owner.labelFloats ? -height / 2 : (holder.height - height) / 2
        text: holder.owner.labelText
        textStyle: holder.owner.labelFloats ? holder.floatingStyle : holder.restingStyle
        color: holder.color
    }
}
