import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The message dialog for each type, then the other frames, each in the middle of a field of its own.
Item {
    id: page
    implicitWidth: 1000
    implicitHeight: 900

    Repeater {
        model: [
            {type: MessageType.Error, message: "Connections to your own device are disabled."},
            {type: MessageType.Info, title: "Update", noText: "Later", markup: "A new version is there.<ul><li>Faster start</li><li>Fewer <b>surprises</b></li></ul>Read <a id='notes' href='https://example.com'>what is new</a>."},
            {type: MessageType.Warning, noText: "Cancel", okText: "Continue", message: "The identity of this computer has changed. " + "Somebody may be listening to what you type. ".repeat(4)},
            {type: MessageType.Question, message: "Delete " + "<img src=\"http://127.0.0.1:9/x\">Bob & Co" + "?"}
        ]
        Item {
            id: field
            required property int index
            required property var modelData
            x: (index % 2) * 500
            y: Math.floor(index / 2) * 300
            width: 500
            height: 300
            MessageDialog {
                parent: field
                modal: false
                visible: true
                type: field.modelData.type
                title: field.modelData.title || ""
                message: field.modelData.message ?? ""
                Component.onCompleted: if (field.modelData.markup) markup = field.modelData.markup
                okText: field.modelData.okText || ""
                noText: field.modelData.noText || ""
            }
        }
    }

    Item {
        id: left
        y: 600
        width: 500
        height: 300
        ConfirmationDialog {
            parent: left
            modal: false
            visible: true
            title: "Turn off one-time access?"
            subtitle: "Nobody can connect to this computer with a code until you turn it on again. Running sessions stay open."
            confirmText: "Turn off"
        }
    }
    Item {
        id: right
        x: 500
        y: 600
        width: 500
        height: 300
        LumoTitledAlertDialog {
            parent: right
            modal: false
            visible: true
            contentAreaWidth: 335
            LumoText { width: parent.width; wrapMode: Text.Wrap; text: "Enter the master password." }
            actions: [
                AlternativeButton { text: "Cancel"; fontSize: 12 },
                PrimaryButton { text: "OK"; fontSize: 12 }
            ]
        }
    }
}
