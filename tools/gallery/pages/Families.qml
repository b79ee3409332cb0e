import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Which component for what. The design system's own (Lumo...) draw pages that are new in it, and count each press:
// `onClicked`. The application's own stand everywhere else; act on their `tapped`, which is recorded and comes once a second
// at most, so that an impatient double click does nothing twice. `scripts/check` refuses `onClicked` there.
//
// All of them use the same words: `text`, `icon.name`, `selected`, `tooltip`, and `objectName` for the automation key.
Column {
    spacing: 12

    component Line: Row {
        id: line
        property string purpose
        property Component lumo
        property Component own
        spacing: 16
        LumoText {
            width: 230
            anchors.verticalCenter: parent.verticalCenter
            wrapMode: Text.Wrap
            text: line.purpose
        }
        Item {
            width: 240
            height: Math.max(40, first.height)
            Loader { id: first; anchors.verticalCenter: parent.verticalCenter; sourceComponent: line.lumo }
        }
        Item {
            width: 260
            height: Math.max(40, second.height)
            Loader { id: second; anchors.verticalCenter: parent.verticalCenter; sourceComponent: line.own }
        }
    }

    Line {
        purpose: "For"
        lumo: LumoText { text: "Design system: clicked"; textStyle: Theme.typography.titleMedium(16) }
        own: LumoText { text: "Application: tapped"; textStyle: Theme.typography.titleMedium(16) }
    }
    Line {
        purpose: "the main action"
        lumo: LumoFilledButton { size: LumoButtonSize.Sm; text: "LumoFilledButton" }
        own: PrimaryButton { text: "PrimaryButton" }
    }
    Line {
        purpose: "an action beside it"
        lumo: LumoOutlinedButton { size: LumoButtonSize.Sm; text: "LumoOutlinedButton" }
        own: SecondaryOutlineButton { text: "SecondaryOutlineButton" }
    }
    Line {
        purpose: "a way back, a side road"
        lumo: LumoTextButton { size: LumoButtonSize.Sm; text: "LumoTextButton" }
        own: SecondaryButton { text: "SecondaryButton" }
    }
    Line {
        purpose: "to leave things as they were"
        lumo: LumoOutlinedButton { size: LumoButtonSize.Sm; text: "LumoOutlinedButton" }
        own: Row { AlternativeButton { text: "AlternativeButton" } CancelButton { text: "CancelButton" } }
    }
    Line {
        purpose: "a picture to press"
        lumo: LumoSquareOutlineIconButton { icon.name: "refresh"; text: "LumoIconButton and its kin" }
        own: CopyIconButton { text: "CopyIconButton"; copiedText: "copied" }
    }
    Line {
        purpose: "anything else to press"
        lumo: LumoText { text: "LumoPressable" }
        own: Clickable { LumoText { text: "Clickable" } }
    }
    Line {
        purpose: "a switch"
        lumo: LumoSwitch { text: "LumoSwitch"; value: true }
        own: CustomSwitch { text: "CustomSwitch"; value: true }
    }
    Line {
        purpose: "a line to type into"
        lumo: LumoOutlinedTextField { width: 220; labelText: "LumoOutlinedTextField" }
        own: Column {
            spacing: 8
            InputTextField { hintText: "InputTextField" }
            PasswordField { hintText: "PasswordField" }
        }
    }
    Line {
        purpose: "a line to search in"
        lumo: LumoSearchBar { width: 220; hintText: "LumoSearchBar" }
        own: LUMOSearchBar { width: 220; hintText: "LUMOSearchBar" }
    }
    Line {
        purpose: "one of several"
        lumo: LumoRadio { text: "LumoRadio"; value: 1; groupValue: 1 }
        own: LumoRadioListTile { text: "LumoRadioListTile"; value: 1; groupValue: 1 }
    }
    Line {
        purpose: "an entry of a menu"
        lumo: LumoMenuItemButton { text: "LumoMenuItemButton"; selected: true }
        own: DropDownMenuItem { width: 200; text: "DropDownMenuItem"; selected: true }
    }
    Line {
        purpose: "a question"
        lumo: LumoText { text: "ConfirmationDialog" }
        own: LumoText { text: "MessageDialogs.show(...)" }
    }
    Line {
        purpose: "a text in a role of the type scale"
        lumo: LumoText { text: "Theme.textStyles.bodySmall"; textStyle: Theme.textStyles.bodySmall }
        own: LumoText { text: "Theme.typography.bodySmall()"; textStyle: Theme.typography.bodySmall() }
    }
}
