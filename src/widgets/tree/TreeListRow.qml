import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A row of a TreeList: what its user puts into it, behind an arrow that opens it. So does a double click.
Clickable {
    id: row

    required property int index
    required property string key
    required property var value
    required property int level
    required property bool hasChildren
    required property bool isOpen
    property real indentation: 20
    readonly property TreeList list: ListView.view as TreeList
    readonly property bool selected: key === list?.selectedKey
    // They may be in a field that stands in another row.
    readonly property bool hasKeys: ListView.isCurrentItem && (list?.isUsedByKey ?? false) && (activeFocus || Window.activeFocusItem === list)

    width: ListView.view?.width ?? implicitWidth
    implicitHeight: Math.max(32, implicitContentHeight)
    verticalPadding: Math.max(0, Math.round((height - implicitContentHeight) / 2))
    leftPadding: 12 + level * indentation + 20
    rightPadding: 12
    focusPolicy: Qt.NoFocus
    doubleTappable: hasChildren
    accessibleRole: Accessible.TreeItem
    Accessible.selected: selected
    onTapped: {
        list.currentIndex = index
        if (hasChildren)
            list.chooseSoon(key)
        else
            list.choose(key)
    }
    onDoubleTapped: list.toggle(key, !isOpen)
    // Enter comes as this too.
    Keys.onSpacePressed: event => event.isAutoRepeat || list.choose(key)

    background: LumoButtonBackground {
        color: row.selected ? Theme.alpha(Theme.colors.primaryContainer, 0x1A)
                            : row.hovered ? Theme.alpha(Theme.colors.onSurface, 0x0F) : "transparent"
        border.width: row.hasKeys ? 2 : 0
        border.color: Theme.colors.primary

        LumoFieldButton {
            // What stands in the background would be pressed only after the row.
            parent: row
            objectName: row.objectName !== "" ? row.objectName + "_expandButton" : ""
            x: row.leftPadding - width - 2
            anchors.verticalCenter: parent.verticalCenter
            visible: row.hasChildren
            padding: 2
            size: 16
            icon.name: row.isOpen ? "chevronDown" : "chevronRight"
            color: Theme.colors.outline
            Accessible.name: row.isOpen ? AppLocalizations.tree_collapse(row.text) : AppLocalizations.tree_expand(row.text)
            onClicked: row.list.toggle(row.key, !row.isOpen)
        }
    }
}
