import QtQuick
import Ostrane.LumoTheme

Row {
    spacing: 32

    Rectangle {
        width: 220
        height: 300
        color: Theme.colors.surfaceContainerLowest

        Column {
            x: 12
            y: 12
            LumoHorizontalNavButton { text: "Home"; icon.name: "homeVariantOutline"; selected: true }
            LumoHorizontalNavButton { text: "Device access"; icon.name: "devices" }
            LumoHorizontalNavButton { objectName: "hovered"; text: "Hovered"; icon.name: "lanConnect" }
            LumoHorizontalNavButton { objectName: "focused"; text: "Focused"; icon.name: "cogOutline" }
            LumoHorizontalNavButton {
                text: "A very long label that has no room"
                icon.name: "monitor"
                trailingIcon: "openInNew"
            }
            LumoHorizontalNavButton {
                text: "With a count"
                icon.name: "monitor"
                trailing: Component { Rectangle { width: 20; height: 20; radius: 10; color: Theme.colorExt.darkGreen } }
            }
        }
    }

    Column {
        spacing: 4
        LumoSquareNavButton { icon.name: "homeVariantOutline"; selected: true }
        LumoSquareNavButton { icon.name: "devices"; showBadge: true }
        LumoSquareNavButton { icon.name: "lanConnect"; showBadge: true; badgeLabel: "3"; badgeColor: Theme.colorExt.darkGreen }
        LumoSquareNavButton { objectName: "hovered"; icon.name: "cogOutline" }
    }

    Column {
        spacing: 16
        LumoBadge { LumoIcon { icon: "bellOutline" } }
        LumoBadge { label: "3"; LumoIcon { icon: "bellOutline" } }
        LumoBadge { label: "128"; backgroundColor: Theme.colorExt.blue; LumoIcon { icon: "bellOutline" } }
        LumoAccentIconBadge { accentColor: Theme.colorExt.purple; icon: "arrowTopRight" }
        LumoAccentIconBadge { accentColor: Theme.colorExt.teal; icon: "history"; iconSize: 20 }
    }

    Column {
        spacing: 16
        Row {
            spacing: 8
            LumoRoundFilledIconButton { icon.name: "arrowRight"; text: "Connect" }
            LumoRoundFilledIconButton { objectName: "hovered"; icon.name: "arrowRight"; text: "Connect" }
            LumoRoundFilledIconButton { icon.name: "arrowRight"; text: "Connect"; enabled: false }
        }
        Row {
            spacing: 8
            LumoSquareOutlineIconButton { icon.name: "chevronLeft"; text: "Close" }
            LumoSquareOutlineIconButton { objectName: "hovered"; icon.name: "chevronLeft"; text: "Close" }
            LumoSquareOutlineIconButton { icon.name: "chevronLeft"; text: "Close"; enabled: false }
        }
        LumoMenuItemButton { text: "Small"; size: LumoMenuItemButtonSize.Sm; width: 200 }
        LumoMenuItemButton { text: "Medium, selected"; selected: true; width: 200 }
        LumoMenuItemButton { objectName: "hovered"; text: "Large"; size: LumoMenuItemButtonSize.Lg; width: 200 }
        LumoMenuItemButton { text: "Medium"; icon.name: "monitor"; width: 200 }
        LumoMenuItemButton { text: "Disabled"; enabled: false; width: 200 }
    }
}
