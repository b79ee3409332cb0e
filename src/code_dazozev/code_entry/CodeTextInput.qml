import QtQuick
import QtQuick.Templates as T
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The box of one digit. A new digit takes the place of the old one.
T.TextField {
    id: box

    required property CodeBoxes boxes
    required property int index
    property bool isHighlighted
    readonly property color borderColor: activeFocus ? Theme.colors.primary
                                       : isHighlighted ? Theme.colors.primaryContainer : Theme.colors.outline

    objectName: "codeEntryBox" + (index + 1)
    implicitWidth: 28
    implicitHeight: 30
    text: boxes.digits[index]
    maximumLength: 1
    validator: RegularExpressionValidator { regularExpression: /[0-9]/ }
    inputMethodHints: Qt.ImhDigitsOnly
    horizontalAlignment: TextInput.AlignHCenter
    verticalAlignment: TextInput.AlignVCenter
    font: Theme.typography.labelLarge(18).font
    color: Theme.colors.onSurface
    selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
    selectedTextColor: color
    cursorDelegate: LumoTextCursor { color: Theme.colors.primaryContainer }
    hoverEnabled: true
    Accessible.name: AppLocalizations.code_dazozev_code + " " + (index + 1)

    background: LumoRectangle {
        radius: 2
        color: "transparent"
        border.width: box.activeFocus ? 2 : 1
        border.color: box.borderColor
    }

    Keys.onPressed: event => event.accepted = boxes.press(index, event.key, event.modifiers)
    onTextEdited: boxes.enter(index, text)
    onAccepted: boxes.accept(index)
    onActiveFocusChanged: activeFocus ? selectAll() : deselect()
    // The field places its caret afterwards.
    onReleased: Qt.callLater(box.selectAll)

    Connections {
        target: box.boxes
        function onMoved(to) {
            if (to === box.index)
                box.forceActiveFocus(Qt.TabFocusReason)
        }
    }

    AdaptiveContextMenuRegion {
        keyArea: box
        contextMenu: Component {
            LUMOSelectableRegionRightClickMenu {
                items: [{text: AppLocalizations.btn_paste, action: () => box.boxes.paste(box.index)}]
            }
        }
    }
}
