import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Fields, boxes, choices and texts of the application.
Row {
    spacing: 40

    Column {
        spacing: 12
        width: 300
        InputTextField { hintText: "Server address" }
        InputTextField { value: "192.168.0.14" }
        InputTextField { value: "reception"; errorText: "This name is taken" }
        PasswordField { value: "secret" }
        PasswordField { value: "secret"; shown: true }
        InputTextField { value: "Not now"; enabled: false }
        InputTextField { objectName: "focused"; value: "Focused" }
        LUMOSearchBar { width: 200; hintText: "Search" }
        LUMOSearchBar { width: 200; text: "Reception"; showClearButton: true }
        LUMOTextField { labelText: "Username" }
        LUMOTextField { labelText: "Username"; text: "anna"; radius: 8 }
        LUMOTextArea { hintText: "anna@example.com, ben@example.com" }
        LUMOTextArea { text: "one\ntwo\nthree\nfour\nfive\nsix" }
        VerticalScrollView {
            width: 200
            maximumHeight: 75
            Repeater {
                model: 6
                LumoText { required property int index; text: "Row " + (index + 1) }
            }
        }
        CenteredScrollView {
            width: 200
            height: 60
            LumoText { text: "In the middle" }
        }
    }

    Column {
        spacing: 4
        width: 300
        CheckboxWithText { text: "Remember my password" }
        CheckboxWithText { text: "Remember my password"; value: true }
        CheckboxWithText { text: "Some of them"; value: undefined }
        CheckboxWithText { text: "Disabled"; value: true; enabled: false }
        CheckboxWithText { width: 220; text: "I trust this person and know that they will control my computer"; fontSize: 12; boxScale: 0.8 }
        LumoRadioListTile { text: "Use the system's proxy"; value: 0; groupValue: 0 }
        LumoRadioListTile { text: "No proxy"; value: 1; groupValue: 0 }
        LumoRadioListTile { text: "Another one, dense"; value: 2; groupValue: 0; dense: true; radioScale: 0.75 }
        LumoRadioListTile { text: "Disabled"; value: 3; groupValue: 3; enabled: false }
        LumoSimpleListTile { text: "administrators"; trailing: LumoIcon { icon: "deleteOutline"; size: 20 } }
        LumoSimpleListTile { text: "reception"; selected: true }
        LumoSimpleListTile { objectName: "hovered"; text: "guests" }
        Row {
            spacing: 12
            ImageSelectorOption { svgAsset: "thumbnail_desktop"; selected: true }
            ImageSelectorOption { svgAsset: "thumbnail_laptop" }
        }
    }

    Column {
        spacing: 16
        width: 240
        LinkedText { parts: [{text: "Manage your account", url: "https://example.com"}]; linksUnderlined: false }
        LinkedText { width: 240; parts: ["Change this on the ", {text: "Users & permissions page", id: "users"}, ". It is ", {text: "not", bold: true}, " here."] }
        BoldHtml { width: 240; fontSize: 16; html: "Please enter your credentials for the remote device <b>(NOT your account details)</b>." }
        OverflowText { width: 120; text: "reception.example.com" }
        UnderlinedTitle { text: "System information" }
        Rectangle {
            width: 120
            height: 24
            color: Theme.colors.surfaceContainerHigh
            CustomHoverTooltip { message: "What this setting does, in a sentence or two that wraps." }
        }
    }
}
