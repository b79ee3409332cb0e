import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The second step of a way to prove who one is: a button that opens the form for it, and another one below that form.
Column {
    id: step

    // Of the automation keys.
    required property string prefix
    required property bool isOpen
    property alias buttonText: setUp.text
    property string title
    property string description
    property Component form

    signal opened()
    signal finished()

    function finish(byKey: bool) {
        finished()
        if (byKey && !isOpen)
            setUp.forceActiveFocus(Qt.TabFocusReason)
    }

    width: parent ? parent.width : implicitWidth

    PrimaryButton {
        id: setUp
        objectName: step.prefix + "SetupButton"
        width: Math.min(220, parent.width)
        height: 34
        visible: !step.isOpen
        onTapped: step.opened()
    }
    Loader {
        objectName: step.prefix + "ExpandedContent"
        width: parent.width
        height: active ? implicitHeight : 0
        active: step.isOpen
        // The form may open again by itself after a refusal, while people type elsewhere.
        onLoaded: {
            if (!(Window.activeFocusItem instanceof TextInput))
                nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
        }
        sourceComponent: Column {
            spacing: 16

            LumoText {
                objectName: step.prefix + "FormTitle"
                width: parent.width
                topPadding: 16
                wrapMode: Text.Wrap
                text: step.title
                textStyle: Theme.typography.headlineLarge()
            }
            LumoText {
                objectName: step.prefix + "FormDescription"
                width: parent.width
                wrapMode: Text.Wrap
                text: step.description
                textStyle: Theme.typography.bodySmall(12)
            }
            Loader {
                objectName: step.prefix + "Form"
                width: parent.width
                sourceComponent: step.form
            }
            Item { width: 1; height: 1 }
            PrimaryButton {
                objectName: step.prefix + "FinishSetupButton"
                width: Math.min(220, parent.width)
                height: 34
                text: AppLocalizations.auth_finish_setup
                onTapped: step.finish(activeFocus)
            }
        }
    }
}
