import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// An entry of a menu: a text, or one item that is put into it. Act on `tapped`: the menu has closed then, and the focus is
// back where it was.
LumoPressable {
    id: entry

    property string eventName
    // Otherwise every press counts, and none is recorded.
    property bool recorded: true
    property bool closesMenu: true
    // Whether the menu has it: say this instead of `visible`. It counts when the menu opens, so that no entry moves under
    // the pointer afterwards.
    property bool offered: true
    property bool wasOffered: offered
    property var textStyle: Theme.typography.headlineSmall()
    property real minimumWidth: Theme.menuButton.minimumWidth
    property real minimumHeight: Theme.menuButton.minimumHeight
    // A line between this entry and the one above.
    property bool hasDivider
    property string trailingIcon
    property color trailingIconColor: Theme.colors.onSurfaceVariant
    property Item leading
    default property alias content: holder.data
    readonly property Item child: holder.children.length > 0 ? holder.children[0] : null
    readonly property bool focusRing: false

    signal tapped()

    function settle() { wasOffered = offered }

    visible: wasOffered
    width: parent ? parent.width : implicitWidth
    implicitWidth: Math.max(minimumWidth, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: visible ? Math.max(minimumHeight, implicitContentHeight + topPadding + bottomPadding) : 0
    horizontalPadding: Theme.menuButton.horizontalPadding
    leftPadding: horizontalPadding + (leading ? leading.width + 8 : 0)
    rightPadding: horizontalPadding + (trailingIcon !== "" ? 20 : 0)
    accessibleRole: Accessible.MenuItem

    contentItem: Item {
        implicitWidth: entry.child ? entry.child.implicitWidth : label.implicitWidth
        implicitHeight: entry.child ? entry.child.implicitHeight : label.implicitHeight

        LumoText {
            id: label
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width
            visible: !entry.child
            elide: Text.ElideRight
            text: entry.text
            textStyle: entry.textStyle
            color: entry.enabled ? Theme.menuButton.foreground : Theme.alpha(Theme.colors.outline, 0x80)
        }
        Item {
            id: holder
            anchors.fill: parent
        }
    }

    background: LumoButtonBackground {
        id: surface

        // The first and the last entry fit into the corners of their menu.
        readonly property bool isFirst: entry.y === 0
        readonly property bool isLast: !!entry.parent && entry.y + entry.height === entry.parent.height
        readonly property var menuColumn: entry.ListView.view ?? entry.parent
        readonly property real corner: menuColumn && menuColumn.cornerRadius || 0

        color: "transparent"
        clip: isFirst !== isLast

        LumoRectangle {
            y: surface.isLast && !surface.isFirst ? -surface.corner : 0
            width: parent.width
            height: parent.height + (surface.isFirst !== surface.isLast ? surface.corner : 0)
            radius: surface.isFirst || surface.isLast ? surface.corner : 0
            color: Theme.menuButton.overlay(entry.activeFocus, entry.enabled && entry.hovered, entry.down)
        }
        LumoRectangle {
            width: parent.width
            height: 1
            visible: entry.hasDivider && entry.y > 0
            color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
        }
        Loader {
            anchors.right: parent.right
            anchors.rightMargin: entry.horizontalPadding
            anchors.verticalCenter: parent.verticalCenter
            active: entry.trailingIcon !== ""
            sourceComponent: LumoIcon {
                icon: entry.trailingIcon
                size: 12
                color: entry.trailingIconColor
            }
        }
    }

    onHoveredChanged: if (hovered) MenuKeys.follow(entry)
    onLeadingChanged: {
        if (leading) {
            leading.parent = entry
            leading.x = horizontalPadding
            leading.anchors.verticalCenter = entry.verticalCenter
        }
    }
    Keys.onReturnPressed: clicked()
    Keys.onEnterPressed: clicked()
    onClicked: {
        const choose = () => {
            if (closesMenu)
                MenuKeys.closeAround(entry)
            tapped()
        }
        if (recorded)
            Analytics.press(entry, eventName, objectName, choose)
        else
            choose()
    }
}
