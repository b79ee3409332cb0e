import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell

// Makes whatever is put into it something to click, all over its area. Act on `tapped` and `doubleTapped`: they are
// recorded, and come once a second at most. The second needs `doubleTappable: true`.
LumoPressable {
    id: control

    // What a press is recorded as; the object name otherwise.
    property string eventName
    property string tooltip
    // Where it would cover what stands above.
    property bool tooltipBelow
    // Otherwise every press counts, and none is recorded.
    property bool recorded: true
    default property alias content: content.data

    signal tapped()
    signal doubleTapped()

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    Accessible.name: text || tooltip || content.shownText

    contentItem: Item {
        id: content
        // Of a text that was put in.
        readonly property string shownText: children.length > 0 && children[0]["text"] || ""
        implicitWidth: children.length > 0 ? children[0].implicitWidth : 0
        implicitHeight: children.length > 0 ? children[0].implicitHeight : 0
    }

    onClicked: {
        if (recorded)
            Analytics.press(control, eventName, objectName, () => control.tapped())
        else
            tapped()
    }
    onDoubleClicked: {
        if (recorded)
            Analytics.doubleTap(control, eventName, objectName, () => control.doubleTapped())
        else
            doubleTapped()
    }
    onHoveredChanged: LumoTooltips.toggle(control, tooltip, hovered, tooltipBelow)
}
