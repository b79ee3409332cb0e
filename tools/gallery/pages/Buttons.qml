import QtQuick
import Ostrane.LumoTheme

Column {
    spacing: 16

    component Kinds: Row {
        id: kinds
        property int size
        spacing: 16
        LumoFilledButton { size: kinds.size; text: "Connect" }
        LumoFilledButton { size: kinds.size; text: "Connect"; icon.name: "plus" }
        LumoOutlinedButton { size: kinds.size; text: "Cancel" }
        LumoOutlinedButton { size: kinds.size; text: "Add"; icon.name: "plus" }
        LumoTextButton { size: kinds.size; text: "Back"; icon.name: "arrowLeft" }
        LumoFilledButton { size: kinds.size; text: "Connect"; isLoading: true }
        LumoOutlinedButton { size: kinds.size; text: "Connect"; isLoading: true }
    }

    Kinds { size: LumoButtonSize.Xs }
    Kinds { size: LumoButtonSize.Sm }
    Kinds { size: LumoButtonSize.Md }
    Kinds { size: LumoButtonSize.Lg }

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
                    item.size = LumoButtonSize.Sm
                    item.enabled = modelData !== "disabled"
                    if (modelData === "pressed")
                        item.down = true
                }
            }
        }
    }

    States { button: Component { LumoFilledButton {} } }
    States { button: Component { LumoOutlinedButton {} } }
    States { button: Component { LumoOutlinedButton { foregroundColor: Theme.colors.error } } }
    States { button: Component { LumoTextButton {} } }
    LumoFilledButton { objectName: "hovered"; text: "With a tooltip"; size: LumoButtonSize.Sm; tooltip: "What a press will do" }
    LumoFilledButton { objectName: "focused"; text: "Focused"; size: LumoButtonSize.Sm }
}
