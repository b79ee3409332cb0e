import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Shows the current one of several values, and offers all of them below itself. It changes nothing by itself: the owner
// hears which was `selected`, and says what is current then:
//
//     DropDownMenu {
//         items: [{text: AppLocalizations.proxy_none, value: 0}, {text: AppLocalizations.proxy_manual, value: 2}]
//         value: proxy.type
//         onSelected: (index, value) => proxy.change(value)
//     }
//
// A value that none of them has is shown as it is. Without values the owner says the `currentIndex`.
Clickable {
    id: control

    // Texts to choose from, or maps of a `text`, the `value` behind it and perhaps an automation `key`, which is otherwise
    // the menu's own with "Item" and the place behind it.
    property var items: []
    property var value
    // The one that is marked, and that `text` shows unless that is set by itself.
    property int currentIndex: value === undefined ? -1 : items.findIndex(item => item.value === value)
    property Item trailing
    property color backgroundColor: Theme.colors.surfaceContainerLowest
    property bool showDecoration: true
    property var textStyle: Theme.typography.bodySmall()
    property var itemTextStyle: textStyle

    signal selected(int index, var value)

    function textOf(item: var): string {
        return item?.text ?? item ?? ""
    }

    // The way on begins at the current one.
    function openByKey() {
        menu.open()
        entries.showEntry(currentIndex >= 0 ? currentIndex : items.findIndex(item => textOf(item) === text))
    }

    recorded: false
    implicitWidth: 180
    implicitHeight: 36
    text: textOf(items[currentIndex] ?? value)
    accessibleRole: Accessible.ComboBox
    Accessible.name: text
    Accessible.description: Accessible.name !== text ? text : ""
    onTapped: {
        if (visualFocus && !menu.opened)
            openByKey()
        else
            menu.toggle()
    }
    Keys.onDownPressed: openByKey()

    background: LumoButtonBackground {
        radius: Theme.menuRadius
        color: "transparent"

        CustomDecoration {
            anchors.fill: parent
            visible: control.showDecoration
            // As a field beside it.
            radius: Theme.menuRadius
            bgColor: control.backgroundColor
            border.color: menu.visible ? Theme.colors.primaryContainer : Theme.colors.outline
        }
    }

    Item {
        anchors.fill: parent
        anchors.leftMargin: 12
        anchors.rightMargin: 8

        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            width: end.x
            elide: Text.ElideRight
            text: control.text
            textStyle: control.textStyle
            color: control.enabled ? Theme.colors.onSurface : Theme.colors.outline
        }
        Row {
            id: end
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            data: control.trailing ? [control.trailing, chevron] : [chevron]
        }
        LumoIcon {
            id: chevron
            visible: control.enabled
            icon: "chevronDown"
            size: 18
            color: Theme.colors.outline
        }
    }

    CustomMenu {
        id: menu
        parent: control
        width: control.width
        radius: Theme.menuRadius
        onAboutToShow: shown = control.items

        // What was offered when it opened, whatever is offered meanwhile.
        property var shown: []

        MenuList {
            id: entries
            menu: menu
            entryHeight: control.height
            model: menu.shown
            delegate: CustomMenuItemButton {
                required property int index
                required property var modelData
                readonly property bool isCurrent: control.currentIndex >= 0 ? index === control.currentIndex : text === control.text

                width: entries.width
                objectName: modelData.key ?? (control.objectName && control.objectName + "Item" + index)
                recorded: false
                minimumHeight: control.height
                hasDivider: true
                // Below the control's own text.
                horizontalPadding: 11
                text: control.textOf(modelData)
                textStyle: control.itemTextStyle
                trailingIcon: isCurrent ? "check" : ""
                trailingIconColor: Theme.colors.primaryContainer
                Accessible.checkable: isCurrent
                Accessible.checked: isCurrent
                onTapped: {
                    // Two may have the same text.
                    const isInPlace = control.textOf(control.items[index]) === text
                    const place = isInPlace ? index : control.items.findIndex(item => control.textOf(item) === text)
                    if (place >= 0)
                        control.selected(place, modelData.value)
                }
            }
        }
    }
}
