import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

Clickable {
    id: link

    property var textStyle: Theme.emphasizedTextStyles.bodySmall

    accessibleRole: Accessible.Link

    LumoText {
        text: link.text
        textStyle: link.textStyle
        font.underline: true
        color: Theme.colors.primary
    }
}
