import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A small button of the file-transfer window: a glyph, explained by its tooltip.
Clickable {
    id: button

    required property string glyph

    width: 25
    height: 25

    LumoIcon {
        anchors.centerIn: parent
        icon: button.glyph
        size: 16
        color: button.enabled ? Theme.colors.outline : Theme.alpha(Theme.colors.outline, 0x80)

        CustomTooltip {
            message: button.text
            direction: TooltipDirection.Down
        }
    }
}
