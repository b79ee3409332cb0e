import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// A panel around one item.
T.Pane {
    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    background: CustomDecoration {}
}
