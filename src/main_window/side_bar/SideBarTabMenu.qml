import Ostrane.MainWindow
import Ostrane.Widgets

// The pages of a section of the collapsed side bar, beside its tab.
HoverPanel {
    required property SideBarTab tab

    parent: tab
    x: 48
}
