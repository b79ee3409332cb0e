pragma ComponentBehavior: Bound

import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Tabs, and below them the page of the one that is open. By keyboard the tabs are one stop, with arrows between them:
//
//     TabbedPages {
//         TabPage { key: "queueTab"; text: AppLocalizations.file_manager_queue; TransferQueue {} }
//         TabPage { key: "historyTab"; text: AppLocalizations.file_manager_history; TransferHistory {} }
//     }
FocusScope {
    id: tabbed

    default property list<TabPage> pages
    property int currentIndex
    property real tabHeight: 40
    property var textStyle: Theme.typography.labelLarge(14)
    // All tabs equally wide, over the whole width.
    property bool fillsWidth
    readonly property real labelsWidth: {
        let sum = 0
        for (let index = 0; index < tabRepeater.count; ++index)
            sum += tabRepeater.itemAt(index)?.implicitContentWidth ?? 0
        return sum
    }
    // Beside each label. Long ones move together.
    readonly property real labelPadding: Math.max(4, Math.min(Theme.tabBar.labelPadding, (width - labelsWidth) / pages.length / 2))
    // What the open page shows.
    readonly property Item view: (pageRepeater.count, pageRepeater.itemAt(currentIndex) as Loader)?.item ?? null

    // To the next tab that can be opened, round and round.
    function move(step: int) {
        let next = currentIndex
        do
            next = (next + step + pages.length) % pages.length
        while (!pages[next].enabled && next !== currentIndex)
        currentIndex = next
        tabRepeater.itemAt(next).forceActiveFocus(Qt.TabFocusReason)
    }

    implicitWidth: Math.max(labelsWidth + 2 * pages.length * Theme.tabBar.labelPadding, view?.implicitWidth ?? 0)
    implicitHeight: tabHeight + (view?.implicitHeight ?? 0)

    Rectangle {
        y: tabbed.tabHeight - height
        width: parent.width
        height: Theme.tabBar.dividerHeight
        color: Theme.tabBar.divider
    }

    Row {
        id: tabs

        Accessible.role: Accessible.PageTabList
        Keys.onRightPressed: tabbed.move(1)
        Keys.onLeftPressed: tabbed.move(-1)

        Repeater {
            id: tabRepeater
            model: tabbed.pages.length

            Clickable {
                id: tab

                required property int index
                readonly property TabPage page: tabbed.pages[index]
                readonly property bool isOpen: index === tabbed.currentIndex
                readonly property bool focusInside: true

                objectName: page.key
                width: tabbed.fillsWidth ? tabbed.width / tabbed.pages.length : implicitWidth
                height: tabbed.tabHeight
                leftPadding: tabbed.labelPadding
                rightPadding: leftPadding
                text: page.text
                enabled: page.enabled
                focusPolicy: isOpen || activeFocus ? Qt.TabFocus : Qt.NoFocus
                accessibleRole: Accessible.PageTab
                Accessible.selected: isOpen
                onTapped: tabbed.currentIndex = index

                background: LumoButtonBackground {
                    color: tab.hovered && tab.enabled ? Theme.alpha(Theme.colors.onSurface, 0x14) : "transparent"
                }

                Row {
                    anchors.centerIn: parent
                    spacing: 8

                    LumoIcon {
                        anchors.verticalCenter: parent.verticalCenter
                        visible: tab.page.icon !== ""
                        icon: tab.page.icon
                        size: 18
                        color: label.color
                    }
                    LumoText {
                        id: label
                        anchors.verticalCenter: parent.verticalCenter
                        text: tab.text
                        textStyle: tabbed.textStyle
                        color: !tab.enabled ? Theme.alpha(Theme.colors.onSurface, 0x61)
                                            : tab.isOpen ? Theme.tabBar.labelColor : Theme.tabBar.unselectedLabelColor
                    }
                }
            }
        }
    }

    Rectangle {
        readonly property Item tab: (tabRepeater.count, tabRepeater.itemAt(tabbed.currentIndex))

        x: (tab?.x ?? 0) + tabbed.labelPadding
        y: tabbed.tabHeight - height
        width: (tab?.width ?? 0) - 2 * tabbed.labelPadding
        height: 2
        color: Theme.tabBar.indicator
        Behavior on x { NumberAnimation { duration: 300; easing.type: Easing.OutCubic } }
    }

    Repeater {
        id: pageRepeater
        model: tabbed.pages.length

        Loader {
            required property int index
            readonly property TabPage page: tabbed.pages[index]
            readonly property bool isOpen: index === tabbed.currentIndex
            property bool wasOpened

            y: tabbed.tabHeight
            width: tabbed.width
            height: Math.max(0, tabbed.height - y)
            visible: isOpen
            active: isOpen || (wasOpened && page.kept)
            sourceComponent: page.view
            onLoaded: wasOpened = true
        }
    }
}
