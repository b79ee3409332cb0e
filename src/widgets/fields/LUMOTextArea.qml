import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// Several lines to type into, which scroll when they have no room.
FocusScope {
    id: area

    property alias input: input
    property alias text: input.text
    property alias readOnly: input.readOnly
    property var textStyle: Theme.typography.bodySmall()
    property alias color: input.color
    property string hintText
    property color fillColor: "transparent"
    property color outlineColor: Theme.colors.outline
    property color focusedOutlineColor: outlineColor
    property real radius: 4
    // A press in here doesn't end the typing.
    property Item typingArea

    // By the user, as opposed to a change by the owner.
    signal edited(string text)
    signal focusLost(string text)

    implicitWidth: 240
    implicitHeight: 80

    LumoRectangle {
        anchors.fill: parent
        radius: area.radius
        color: area.fillColor
        border.width: 1
        border.color: Theme.blend(input.activeFocus ? area.focusedOutlineColor : area.outlineColor, color)
    }

    ScrollArea {
        id: scroller
        anchors.fill: parent
        anchors.margins: 1
        T.ScrollBar.vertical: LUMOScrollbar {}

        T.TextArea.flickable: T.TextArea {
            id: input

            readonly property Item typingArea: area.typingArea

            objectName: area.objectName !== "" ? area.objectName + "TextField" : ""
            padding: 11
            focus: true
            wrapMode: TextEdit.Wrap
            textFormat: TextEdit.PlainText
            font: area.textStyle.font
            color: Theme.colors.onSurface
            selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
            selectedTextColor: color
            selectByMouse: true
            cursorDelegate: LumoTextCursor {}
            Accessible.name: area.Accessible.name || area.hintText
            // What the owner sets can't be undone.
            onTextChanged: if (canUndo || canRedo) area.edited(text)
            onActiveFocusChanged: if (!activeFocus && Window.active) area.focusLost(text)
            // The keyboard leaves it as it does any other field.
            Keys.onTabPressed: nextItemInFocusChain(true).forceActiveFocus(Qt.TabFocusReason)
            Keys.onBacktabPressed: nextItemInFocusChain(false).forceActiveFocus(Qt.BacktabFocusReason)

            LumoText {
                x: input.padding
                y: input.padding
                width: input.width - 2 * x
                visible: input.length === 0 && input.preeditText === ""
                wrapMode: Text.Wrap
                text: area.hintText
                textStyle: area.textStyle
                color: Theme.readableHint
            }
        }
    }
}
