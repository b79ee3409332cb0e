import Ostrane.LumoTheme

// A way back, or a side road.
LumoLabelButton {
    look: Theme.textButton
}
