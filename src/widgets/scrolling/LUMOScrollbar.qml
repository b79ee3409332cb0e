import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// There whenever something can be scrolled: `ScrollBar.vertical: LUMOScrollbar {}` in any view.
T.ScrollBar {
    id: bar

    policy: T.ScrollBar.AlwaysOn
    visible: size > 0 && size < 1
    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    padding: 2
    minimumSize: Math.min(1, 32 / Math.max(1, vertical ? height : width))
    hoverEnabled: true

    contentItem: Rectangle {
        implicitWidth: 6
        implicitHeight: 6
        radius: 3
        color: Theme.alpha(Theme.colors.onSurface, bar.pressed ? 0x99 : bar.hovered ? 0x80 : 0x40)
    }
}
