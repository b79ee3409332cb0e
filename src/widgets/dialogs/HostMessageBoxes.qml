pragma ComponentBehavior: Bound

import QtQml
import QtQuick
import Ostrane.Widgets

// Shows the host's own messages, each over the ones before it. Every window has one.
Item {
    id: boxes

    Instantiator {
        model: MsgBoxModel
        delegate: MessageDialog {
            id: box

            required property int index
            required property hostMessage hostMessage
            property var answer

            objectName: "msgBoxDialogKey"
            parent: boxes.Window.contentItem
            visible: true
            title: hostMessage.title
            message: hostMessage.text
            type: hostMessage.type
            eventName: hostMessage.typeName
            okText: hostMessage.okText
            noText: hostMessage.cancelText

            onAnswered: result => answer = result
            onClosed: MsgBoxModel.close(index, answer)
        }
    }
}
