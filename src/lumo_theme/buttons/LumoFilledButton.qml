import Ostrane.LumoTheme

// The main action of a screen.
LumoLabelButton {
    look: Theme.filledButton
}
