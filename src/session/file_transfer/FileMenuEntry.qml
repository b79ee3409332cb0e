import Ostrane.Widgets

CustomMenuItemButton {
    minimumWidth: 125
    minimumHeight: 27
}
