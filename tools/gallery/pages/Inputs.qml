import QtQuick
import Ostrane.LumoTheme

Grid {
    columns: 3
    spacing: 24

    LumoOutlinedTextField { hintText: "Hint" }
    LumoOutlinedTextField { text: "Some text" }
    LumoOutlinedTextField { objectName: "focused"; text: "Focused"; filled: true }
    LumoOutlinedTextField { text: "Wrong"; errorText: "This name is taken" }
    LumoOutlinedTextField { text: "secret"; obscureText: true; suffixIcon: LumoTextButton { size: LumoButtonSize.Xs; text: "Show" } }
    LumoOutlinedTextField { text: "Disabled"; enabled: false }
    LumoOutlinedTextField { hintText: "000 - 000 - 000"; filled: true; isDense: true; verticalContentPadding: 8; horizontalAlignment: TextInput.AlignHCenter }
    LumoOutlinedTextField { labelText: "Label" }
    LumoOutlinedTextField { labelText: "Label"; text: "Some text" }

    LumoSearchBar { width: 240; hintText: "Search" }
    LumoSearchBar { width: 240; text: "Office" }
    LumoSearchBar { width: 240; height: 40; objectName: "hovered"; hintText: "Search"; leading: LumoIcon { icon: "magnify" } trailing: Item {} }

    Row {
        spacing: 16
        LumoRadio { value: 1; groupValue: 1 }
        LumoRadio { value: 2; groupValue: 1 }
        LumoRadio { value: 2; groupValue: 1; objectName: "hovered" }
        LumoRadio { value: 1; groupValue: 1; enabled: false }
        LumoRadio { value: 2; groupValue: 1; enabled: false }
    }
    Row {
        spacing: 16
        LumoSwitch { value: true }
        LumoSwitch { value: false }
        LumoSwitch { value: true; enabled: false }
        LumoSwitch { value: false; enabled: false }
    }
    Row {
        spacing: 16
        LumoSwitch { value: true; objectName: "hovered" }
        LumoSwitch { value: false; objectName: "hovered" }
        LumoSwitch { value: true; down: true }
        LumoSwitch { value: false; down: true }
    }
}
