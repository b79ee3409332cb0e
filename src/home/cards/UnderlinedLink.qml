import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

Clickable {
    id: link

    property var textStyle: Theme.emphasizedTypography.bodySmall(12)

    accessibleRole: Accessible.Link

    LumoText {
        text: link.text
        textStyle: link.textStyle
        font.underline: true
        color: Theme.colors.primary
    }
}
