import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// Sends what is selected in one pane into the other.
Clickable {
    id: button

    required property FileView source
    required property FileView target
    required property string glyph
    property int tooltipDirection: TooltipDirection.Up

    width: 32
    height: 32
    enabled: source.selectedCount > 0 && target.isListed
    // Whoever sends one file after the other means each of them, however quick they are.
    recorded: false
    onTapped: Analytics.pressUnfiltered(eventName, objectName, () => FileManagerModel.transferSelected(source))

    LumoIcon {
        icon: button.glyph
        size: 32
        color: button.enabled ? Theme.colors.primaryContainer : Theme.colors.outlineVariant

        CustomTooltip {
            message: button.text
            direction: button.tooltipDirection
        }
    }
}
