import QtQuick
import Ostrane.Connection
import Ostrane.LumoTheme
import Ostrane.Widgets

// Something that a server asks or tells.
FocusScope {
    id: element

    required property UiElement modelData
    readonly property bool hasHeading: modelData.label !== "" && modelData.kind !== UiElement.Check && modelData.kind !== UiElement.Message

    signal submitted()

    implicitHeight: column.height
    visible: modelData.visible
    enabled: modelData.enabled

    Column {
        id: column
        width: parent.width
        spacing: 8

        LumoText {
            width: parent.width
            visible: element.hasHeading
            wrapMode: Text.Wrap
            text: element.modelData.label
            textStyle: Theme.typography.bodySmall()
        }
        Loader {
            width: parent.width
            focus: true
            sourceComponent: [null, field, choice, list, box, message][element.modelData.kind]
        }
    }

    Component {
        id: field
        PasswordField {
            objectName: "interactiveText-" + element.modelData.name
            focus: true
            boxHeight: 40
            radius: 8
            fillColor: "transparent"
            Accessible.name: element.modelData.label
            onEdited: text => element.modelData.setText(text)
            onSubmitted: element.submitted()
            // Afterwards the eye decides.
            Component.onCompleted: shown = element.modelData.plainText
        }
    }
    Component {
        id: choice
        DropDownMenu {
            objectName: "interactiveText-" + element.modelData.name
            Accessible.name: element.modelData.label
            implicitHeight: 40
            items: element.modelData.options.map((text, index) => ({text: text, key: objectName + "-" + index}))
            currentIndex: element.modelData.index
            onSelected: index => element.modelData.choose(index)
        }
    }
    Component {
        id: list
        Column {
            spacing: 4

            Repeater {
                model: element.modelData.options
                delegate: LumoText {
                    required property string modelData

                    width: parent?.width ?? 0
                    wrapMode: Text.Wrap
                    text: modelData
                    textStyle: Theme.typography.bodySmall()
                }
            }
        }
    }
    Component {
        id: box
        FocusScope {
            implicitHeight: check.height

            CheckboxWithText {
                id: check
                objectName: "interactiveText-" + element.modelData.name
                // The room for the focus stands out, so that the box is in line with the fields.
                x: -7
                width: Math.min(implicitWidth, parent.width - x)
                text: element.modelData.label
                value: element.modelData.checked
                leavesEnterKey: true
                Keys.onReturnPressed: element.submitted()
                Keys.onEnterPressed: element.submitted()
                onChanged: value => element.modelData.check(value)
            }
        }
    }
    Component {
        id: message
        LumoText {
            wrapMode: Text.Wrap
            text: element.modelData.label
            textStyle: Theme.typography.bodySmall()
        }
    }
}
