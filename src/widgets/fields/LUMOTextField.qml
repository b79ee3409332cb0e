import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// The line that text is typed into, and what surrounds it: an outline, a hint, an error below, items at its ends.
// Everything that concerns only the typing is set on `input`.
FocusScope {
    id: field

    property alias input: input
    property alias text: input.text
    property alias textStyle: input.textStyle
    property alias color: input.color
    property alias readOnly: input.readOnly
    property alias horizontalAlignment: input.horizontalAlignment
    property alias maximumLength: input.maximumLength
    property bool obscureText
    // Only what this finds stays of the text, for example `InputFilters.integersOnly`.
    property var inputFilter

    // Stands in the field while it is empty, and in its outline otherwise.
    property string labelText
    property color labelColor: color
    property string hintText
    property string errorText
    property var hintStyle: textStyle

    property color fillColor: "transparent"
    property color outlineColor: Theme.colors.outline
    property color focusedOutlineColor: Theme.colors.primaryContainer
    property color cursorColor: color
    property color errorColor: Theme.colors.error
    property real outlineWidth: 1
    property real focusedOutlineWidth: outlineWidth
    property real radius: 4
    // Without the line for an error.
    property real boxHeight: 36
    property real horizontalContentPadding: 12
    property Item prefixIcon
    property Item suffixIcon

    // Entries of the menu that a right click opens; without any there is none. Each has a `text` and an `action`.
    property var contextMenuItems: []
    // A press in here doesn't end the typing: a whole form, for example.
    property Item typingArea

    // A press elsewhere has ended the typing. The next time it begins in here again.
    readonly property bool isLeft: Window.activeFocusItem === field

    readonly property bool hasError: errorText !== ""
    readonly property real errorHeight: hasError ? 20 : 0

    // By the user, as opposed to a change by the owner.
    signal edited(string text)
    signal submitted(string text)
    signal focusLost(string text)

    function leave() {
        if (isLeft) {
            focus = false
            input.focus = true
        }
    }

    // Unlike an assignment this leaves a binding of `text` alone.
    function replaceText(text: string) {
        FieldText.replace(input, text)
    }

    implicitWidth: 240
    implicitHeight: boxHeight + errorHeight
    onIsLeftChanged: Qt.callLater(leave)
    onPrefixIconChanged: if (prefixIcon) prefixIcon.parent = start
    onSuffixIconChanged: if (suffixIcon) suffixIcon.parent = end

    LumoRectangle {
        id: box

        readonly property string labelText: field.labelText
        readonly property bool labelFloats: labelText !== "" && (input.activeFocus || input.length > 0 || input.preeditText !== "")
        readonly property bool hasError: field.hasError
        readonly property real horizontalContentPadding: field.horizontalContentPadding
        readonly property real outlineWidth: input.activeFocus ? field.focusedOutlineWidth : field.outlineWidth
        readonly property color outlineColor: Theme.blend(hasError ? field.errorColor : input.activeFocus ? field.focusedOutlineColor : field.outlineColor, color)

        width: parent.width
        height: parent.height - field.errorHeight
        radius: field.radius
        color: field.fillColor
        border.width: labelFloats ? 0 : outlineWidth
        border.color: outlineColor

        Loader {
            anchors.fill: parent
            active: field.labelText !== ""
            sourceComponent: LumoFieldLabel {
                owner: box
                radius: field.radius
                restingStyle: field.textStyle
                floatingStyle: Theme.typography.bodySmall(11)
                color: field.labelColor
            }
        }
    }

    T.TextField {
        id: input

        property var textStyle: Theme.typography.bodySmall()
        readonly property color cursorColor: field.cursorColor
        readonly property string spokenName: field.Accessible.name || field.labelText || field.hintText
        readonly property Item typingArea: field.typingArea

        objectName: field.objectName !== "" ? field.objectName + "TextField" : ""
        width: parent.width
        height: parent.height - field.errorHeight
        leftPadding: field.prefixIcon ? start.width : field.horizontalContentPadding
        rightPadding: field.suffixIcon ? end.width : field.horizontalContentPadding
        focus: true
        // Only when it must: drawn in software, a text that is cut twice stays behind where it no longer is.
        clip: contentWidth > width - leftPadding - rightPadding
        verticalAlignment: TextInput.AlignVCenter
        font: textStyle.font
        color: Theme.colors.onSurface
        selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
        selectedTextColor: color
        selectByMouse: true
        cursorDelegate: LumoTextCursor { color: input.cursorColor }
        echoMode: field.obscureText ? TextInput.Password : TextInput.Normal
        passwordCharacter: "•"
        Accessible.name: spokenName
        Accessible.description: field.errorText

        onTextEdited: {
            if (field.inputFilter) {
                const kept = (text.match(field.inputFilter) || [""])[0]
                if (kept !== text)
                    field.replaceText(kept)
            }
            field.edited(text)
        }
        onAccepted: field.submitted(text)
        // People who look something up in another window aren't done yet.
        onActiveFocusChanged: if (!activeFocus && Window.active) field.focusLost(text)
    }

    LumoText {
        x: input.leftPadding
        width: input.width - input.leftPadding - input.rightPadding
        height: input.height
        visible: input.length === 0 && input.preeditText === "" && (field.labelText === "" || box.labelFloats)
        verticalAlignment: Text.AlignVCenter
        horizontalAlignment: input.horizontalAlignment
        elide: Text.ElideRight
        text: field.hintText
        textStyle: field.hintStyle
        color: Theme.readableHint
    }

    Loader {
        anchors.fill: parent
        active: field.contextMenuItems.length > 0
        sourceComponent: AdaptiveContextMenuRegion {
            keyArea: field
            contextMenu: Component { LUMOSelectableRegionRightClickMenu { items: field.contextMenuItems } }
        }
    }

    Item {
        id: start
        width: childrenRect.width
        height: input.height
    }
    Item {
        id: end
        anchors.right: parent.right
        width: childrenRect.width
        height: input.height
    }

    Loader {
        x: field.horizontalContentPadding
        y: input.height + 2
        width: parent.width - 2 * x
        active: field.hasError
        sourceComponent: LumoText {
            elide: Text.ElideRight
            text: field.errorText
            textStyle: Theme.typography.bodySmall(12)
            color: field.errorColor
        }
    }
}
