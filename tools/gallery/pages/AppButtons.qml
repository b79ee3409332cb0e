import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The application's own buttons and its switch.
Column {
    spacing: 16

    Row {
        spacing: 16
        PrimaryButton { text: "Request access" }
        PrimaryButton { objectName: "hovered"; text: "Hovered" }
        PrimaryButton { text: "Pressed"; down: true }
        PrimaryButton { text: "Disabled"; enabled: false }
        PrimaryButton { text: "Busy"; isLoading: true }
        PrimaryButton { objectName: "focused"; text: "Focused" }
        PrimaryButton { width: 160; text: "Next"; trailing: LumoIcon { icon: "chevronRight"; size: 18; color: Theme.colors.onPrimaryContainer } }
        PrimaryButton { width: 110; fontSize: 12; text: "A label that has no room" }
    }

    component States: Row {
        id: row
        property Component button
        spacing: 16
        Repeater {
            model: ["plain", "hovered", "pressed", "disabled"]
            Loader {
                required property string modelData
                sourceComponent: row.button
                onLoaded: {
                    item.text = modelData
                    item.objectName = modelData
                    item.enabled = modelData !== "disabled"
                    if (modelData === "pressed")
                        item.down = true
                }
            }
        }
    }

    States { button: Component { SecondaryButton {} } }
    States { button: Component { SecondaryOutlineButton {} } }
    States { button: Component { AlternativeButton {} } }
    States { button: Component { CancelButton {} } }
    States { button: Component { TransparentTextButton {} } }

    Row {
        spacing: 16
        CopyIconButton { text: "Copy"; copiedText: "483 920 117" }
        CopyIconButton { objectName: "hovered"; text: "Copy"; iconSize: 16 }
        CustomSwitch { value: true }
        CustomSwitch {}
        CircularProgressIndicator {}
        CircularProgressIndicator { size: 18; strokeWidth: 2 }
        LumoMorphingProgressIndicator {}
        CircularCountdownProgressIndicator { elapsedSeconds: 0; totalSeconds: 120 }
        CircularCountdownProgressIndicator { elapsedSeconds: 30; totalSeconds: 120 }
        CircularCountdownProgressIndicator { elapsedSeconds: 119; totalSeconds: 120 }
        CircularCountdownProgressIndicator { elapsedSeconds: 120; totalSeconds: 120 }
    }
}
