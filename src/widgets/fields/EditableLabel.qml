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

    signal submitted(string text)

    function finish() {
        if (!editing)
            return
        const edited = field.item.text
        editing = false
        submitted(edited)
    }

    implicitWidth: shown.implicitWidth + 20
    implicitHeight: 24

    Clickable {
        width: label.width - 20
        height: label.height
        visible: !label.editing
        text: label.text || label.hintText
        onTapped: label.editing = true

        Item {
            anchors.fill: parent
            LumoText {
                id: shown
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width
                horizontalAlignment: Text.AlignRight
                elide: Text.ElideRight
                text: label.text
                textStyle: Theme.typography.headlineSmall()
            }
        }
    }

    Loader {
        id: field
        width: label.width - 20
        height: label.height
        active: label.editing
        sourceComponent: T.TextField {
            objectName: label.objectName !== "" ? label.objectName + "TextField" : ""
            horizontalAlignment: TextInput.AlignRight
            verticalAlignment: TextInput.AlignVCenter
            font: Theme.typography.headlineSmall().font
            color: Theme.colors.onSurface
            selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
            selectedTextColor: color
            selectByMouse: true
            renderType: TextInput.NativeRendering
            Accessible.name: label.hintText
            Component.onCompleted: {
                text = label.text
                forceActiveFocus(Qt.OtherFocusReason)
            }
            onAccepted: label.finish()
            onActiveFocusChanged: if (!activeFocus) label.finish()

            LumoText {
                anchors.fill: parent
                visible: parent.length === 0 && parent.preeditText === ""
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
        anchors.right: parent.right
        width: 12
        height: label.height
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
