import Ostrane.Widgets

// A button that is only its text, whatever the pointer does.
AppButton {
    hoverColor: "transparent"
}
