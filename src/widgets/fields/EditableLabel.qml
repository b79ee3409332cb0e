import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// A short text that a click turns into a field. The edited text is handed back once: on Enter, or when the field is left.
// What the owner changes meanwhile shows afterwards.
FocusScope {
    id: label

    property string text
    property string hintText
    property bool editing
    readonly property string spokenName: Accessible.name || hintText
    readonly property real fieldWidth: width - pencil.width - 8

    signal submitted(string text)

    function finish(typed: string) {
        if (!editing)
            return
        editing = false
        submitted(typed)
    }

    implicitWidth: shown.implicitWidth + pencil.width + 8
    implicitHeight: Math.max(24, shown.implicitHeight + 8)

    Clickable {
        width: label.fieldWidth
        height: label.height
        visible: !label.editing
        recorded: false
        Accessible.name: label.spokenName
        Accessible.description: label.text
        onTapped: label.editing = true

        LumoText {
            id: shown
            anchors.fill: parent
            horizontalAlignment: Text.AlignRight
            verticalAlignment: Text.AlignVCenter
            elide: Text.ElideRight
            text: label.text
            textStyle: Theme.typography.headlineSmall()
        }
    }

    Loader {
        width: label.fieldWidth
        height: label.height
        active: label.editing
        sourceComponent: T.TextField {
            id: field
            objectName: label.objectName !== "" ? label.objectName + "TextField" : ""
            horizontalAlignment: TextInput.AlignRight
            verticalAlignment: TextInput.AlignVCenter
            clip: true
            font: Theme.typography.headlineSmall().font
            color: Theme.colors.onSurface
            selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
            selectedTextColor: color
            selectByMouse: true
            renderType: TextInput.NativeRendering
            Accessible.name: label.spokenName
            Component.onCompleted: {
                text = label.text
                forceActiveFocus(Qt.OtherFocusReason)
            }
            onAccepted: label.finish(text)
            Keys.onEscapePressed: label.editing = false
            // Another window, or the field's own menu, only borrows the focus.
            onActiveFocusChanged: if (!activeFocus && Window.active && !persistentSelection) label.finish(text)
            onPressed: event => {
                if (event.button === Qt.RightButton)
                    LumoFieldMenus.open(field, event.x, event.y)
            }
            onVisibleChanged: if (!visible) label.finish(text)
            Component.onDestruction: label.finish(text)

            Connections {
                target: field.Window.window
                function onClosing() { label.finish(field.text) }
            }

            LumoText {
                anchors.fill: parent
                visible: field.length === 0 && field.preeditText === ""
                horizontalAlignment: Text.AlignRight
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideRight
                text: label.hintText
                textStyle: Theme.typography.headlineSmall()
                color: Theme.colorExt.hintText
            }
        }
    }

    Clickable {
        id: pencil
        anchors.right: parent.right
        width: 12
        height: label.height
        recorded: false
        focusPolicy: Qt.NoFocus
        Accessible.ignored: true
        onTapped: label.editing = true

        LumoIcon {
            anchors.centerIn: parent
            icon: "pencil"
            size: 12
            color: Theme.colors.primaryContainer
        }
    }
}
