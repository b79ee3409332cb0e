import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// An entry of a menu: a text, or whatever is put into it. The menu closes before `tapped` comes.
T.AbstractButton {
    id: entry

    property string eventName
    property var textStyle: Theme.typography.headlineSmall()
    property color color: Theme.colors.onSurface
    // Otherwise every press counts, and none is recorded.
    property bool recorded: true
    property bool closesMenu: true
    property real minimumWidth
    property real minimumHeight: 27
    default property alias content: content.data
    readonly property bool focusRing: false

    signal tapped()

    width: parent ? parent.width : implicitWidth
    implicitWidth: Math.max(minimumWidth, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: Math.max(minimumHeight, implicitContentHeight + topPadding + bottomPadding)
    horizontalPadding: 12
    focusPolicy: Qt.TabFocus
    hoverEnabled: true
    Accessible.role: Accessible.MenuItem

    contentItem: Item {
        id: content
        readonly property Item child: children.length > 1 ? children[1] : children[0]
        implicitWidth: child.implicitWidth
        implicitHeight: child.implicitHeight

        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width
            elide: Text.ElideRight
            text: entry.text
            textStyle: entry.textStyle
            color: entry.enabled ? entry.color : Theme.alpha(Theme.colors.outline, 0x80)
        }
    }

    background: LumoButtonBackground {
        color: Theme.alpha(Theme.colors.onSurface, entry.down ? 0x1A : entry.hovered || entry.activeFocus ? 0x14 : 0)
    }

    onHoveredChanged: if (hovered) forceActiveFocus(Qt.MouseFocusReason)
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
