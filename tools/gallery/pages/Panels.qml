import QtQuick
import Ostrane.LumoTheme

Row {
    spacing: 24

    Column {
        width: 360
        spacing: 16

        CollapsibleDecoratedBox { width: parent.width; title: "Identity"; LumoText { text: "Hidden" } }
        CollapsibleDecoratedBox {
            width: parent.width
            title: "Diagnostics"
            collapsed: false
            LumoText { text: "First line" }
            LumoText { text: "Second line" }
        }
        WarningBanner { width: parent.width; text: "You are not signed in" }
        WarningBanner { text: "Short" }
        InfoBox { text: "Install the program on the other computer and sign in there with the same account." }
        InfoRegion {
            icon: LumoIcon { icon: "printer"; size: 20 }
            title: "Remote printing"
            LumoText { width: parent.width; wrapMode: Text.Wrap; text: "Print to the printers of this computer from the other one." }
        }
        InfoRegion { maxWidth: 240; LumoText { text: "Without a title" } }
    }

    Column {
        spacing: 24
        Row {
            spacing: 16
            IconWithBackground { icon: "lanConnect"; tint: Theme.colorExt.blue }
            IconWithBackground { size: 37; tint: Theme.colorExt.orange; LumoIcon { icon: "cog"; size: 18; color: Theme.colorExt.orange } }
        }
        SignedInMenuDivider { width: 200 }
        LumoDecoratedBox { padding: 16; LumoText { text: "A decorated box" } }
        CustomDecoration { width: 200; height: 60; selected: true }
        CustomDecoration { width: 200; height: 60; withShadow: true }
        CustomDecoration {
            width: 200
            height: 60
            LumoShadow { anchors.fill: parent; z: -1; level: 2 }
        }
    }
}
