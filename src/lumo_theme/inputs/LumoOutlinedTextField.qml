import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// A line of text in an outline that tells its state, with room for an error below.
T.TextField {
    id: field

    property string labelText
    property string hintText
    property string errorText
    property int errorMaxLines: 1
    property bool obscureText
    property bool filled
    property bool isDense
    property real horizontalContentPadding: Theme.input.padding
    property real verticalContentPadding: Theme.input.padding
    property var hintStyle: Theme.textStyles.bodyLarge
    property color hintColor: Theme.readableHint
    property Item suffixIcon

    readonly property string spokenName: labelText || hintText
    readonly property bool hasError: errorText !== ""
    readonly property bool labelFloats: labelText !== "" && (activeFocus || length > 0 || preeditText !== "")
    readonly property real boxHeight: Math.max(isDense ? 0 : 48, 24 + 2 * verticalContentPadding)
    readonly property real errorHeight: hasError ? error.implicitHeight + 4 : 0
    readonly property color outlineColor: hasError ? Theme.colors.error
                                        : !enabled && hovered ? Theme.colors.onSurface
                                        : enabled && activeFocus ? Theme.colors.primary : Theme.colors.outline
    readonly property int outlineWidth: enabled && activeFocus ? 3 : 1

    implicitWidth: 240
    implicitHeight: boxHeight + errorHeight
    leftPadding: horizontalContentPadding
    rightPadding: horizontalContentPadding + (suffixIcon ? suffixIcon.width : 0)
    bottomPadding: errorHeight
    bottomInset: errorHeight
    verticalAlignment: TextInput.AlignVCenter
    font: Theme.textStyles.bodyLarge.font
    color: activeFocus ? Theme.colors.onSurface : Theme.colors.onSurfaceVariant
    opacity: enabled ? 1 : 0.6
    selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
    selectedTextColor: Theme.colors.onSurface
    cursorDelegate: LumoTextCursor {}
    echoMode: obscureText ? TextInput.Password : TextInput.Normal
    passwordCharacter: "•"
    selectByMouse: !(readOnly && obscureText)
    Accessible.name: spokenName
    Accessible.description: errorText

    background: LumoRectangle {
        radius: Theme.input.radius
        color: field.filled ? Theme.colors.surfaceContainerLowest : "transparent"
        border.width: field.labelFloats ? 0 : field.outlineWidth
        border.color: field.outlineColor

        Loader {
            anchors.fill: parent
            active: field.labelText !== ""
            sourceComponent: LumoFieldLabel { owner: field }
        }
    }

    LumoText {
        x: field.leftPadding
        width: field.width - field.leftPadding - field.rightPadding
        y: Math.round((field.boxHeight - height) / 2)
        horizontalAlignment: field.horizontalAlignment
        visible: field.length === 0 && field.preeditText === "" && (field.labelText === "" || field.labelFloats)
        elide: Text.ElideRight
        text: field.hintText
        textStyle: field.hintStyle
        color: field.hintColor
    }

    Loader {
        id: error
        x: field.horizontalContentPadding
        y: field.boxHeight + 4
        width: field.width - 2 * field.horizontalContentPadding
        active: field.hasError
        sourceComponent: LumoText {
            maximumLineCount: field.errorMaxLines
            wrapMode: Text.Wrap
            elide: Text.ElideRight
            text: field.errorText
            textStyle: Theme.textStyles.bodySmall
            color: Theme.colors.error
        }
    }

    onPressed: event => {
        if (event.button === Qt.RightButton)
            LumoFieldMenus.open(field, event.x, event.y)
    }
    Keys.onMenuPressed: LumoFieldMenus.open(field, cursorRectangle.x, cursorRectangle.y + cursorRectangle.height)
    onSuffixIconChanged: {
        if (suffixIcon) {
            suffixIcon.parent = field
            suffixIcon.anchors.right = field.right
            suffixIcon.y = Qt.binding(() => Math.round((field.boxHeight - suffixIcon.height) / 2))
        }
    }
}
