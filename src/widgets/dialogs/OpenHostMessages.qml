pragma ComponentBehavior: Bound

import QtQml
import QtQuick
import Ostrane.Widgets

// The host's messages that are open, each over the ones before it.
Item {
    id: boxes

    Instantiator {
        model: MsgBoxModel
        active: boxes.Window.contentItem !== null
        delegate: MessageDialog {
            id: box

            required property int index
            required property hostMessage hostMessage
            property var given

            objectName: "msgBoxDialogKey"
            parent: boxes.Window.contentItem
            visible: true
            title: hostMessage.title
            markup: hostMessage.text
            type: hostMessage.type
            eventName: hostMessage.typeName
            okText: hostMessage.okText
            noText: hostMessage.cancelText

            onAnswered: result => given = result
            onClosed: MsgBoxModel.close(index, given)
        }
    }
}
