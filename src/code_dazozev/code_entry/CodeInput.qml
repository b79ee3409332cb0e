pragma ComponentBehavior: Bound

import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// The nine boxes that a code is typed into, in groups of three where there is room for dashes.
Column {
    id: input

    required property CodeBoxes boxes
    readonly property bool showDashes: width >= 346
    property bool isHighlighted

    spacing: 4

    Flow {
        width: parent.width
        spacing: 8

        HoverHandler { onHoveredChanged: input.isHighlighted = hovered }

        Repeater {
            model: 9
            delegate: Row {
                id: place

                required property int index

                spacing: 8

                CodeTextInput {
                    boxes: input.boxes
                    index: place.index
                    isHighlighted: input.isHighlighted
                    onPressed: input.isHighlighted = false
                    onHoveredChanged: if (hovered) input.isHighlighted = true
                }
                LumoText {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: input.showDashes && (place.index === 2 || place.index === 5)
                    text: "-"
                    textStyle: Theme.typography.titleSmall(20)
                    color: Theme.alpha(Theme.colors.outline, 0xA6)
                }
            }
        }
    }

    LumoText {
        objectName: "codeEntryError"
        visible: input.boxes.hasError
        text: AppLocalizations.code_conn_invalid_code
        textStyle: Theme.typography.headlineSmall()
        color: Theme.colors.error
    }
    LumoText {
        objectName: "codeEntryAsked"
        width: parent.width
        visible: CodeDazozevViewModel.hasAsked && input.boxes.isEmpty && !input.boxes.hasError
        wrapMode: Text.Wrap
        text: AppLocalizations.code_dazozev_asked
        textStyle: Theme.typography.headlineSmall()
    }
}
