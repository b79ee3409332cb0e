import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The one button of the session's toolbar: an icon, explained while the pointer is over it. It never takes the keyboard
// focus from the remote desktop; its menu does, as long as it's open.
Clickable {
    id: button

    required property SessionButton modelData
    // That of the bar.
    property int axis: Qt.Horizontal
    // What the menu is told besides.
    property var menuProperties: ({})

    readonly property bool isHorizontal: axis === Qt.Horizontal
    readonly property CustomMenu openedMenu: menu.item as CustomMenu

    objectName: modelData.key
    eventName: modelData.eventName
    visible: modelData.isThere
    focusPolicy: Qt.NoFocus
    Accessible.name: modelData.label
    Accessible.checkable: modelData.toggleable
    Accessible.checked: modelData.toggleable && modelData.selected
    onTapped: {
        if (modelData.menu !== "" && !openedMenu) {
            // Beside a floating bar, so as not to cover its other buttons.
            const place = isHorizontal ? {} : {isSubmenu: true, anchorPlace: Qt.rect(width, 0, 0, 0)}
            menu.setSource(modelData.menu, Object.assign({parent: button}, place, menuProperties))
        }
        if (openedMenu)
            openedMenu.toggle()
        modelData.tapped()
    }

    Item {
        anchors.fill: parent
        implicitWidth: row.width + (button.isHorizontal ? 16 : 0)
        implicitHeight: row.height + (button.isHorizontal ? 0 : 16)

        Rectangle {
            anchors.centerIn: parent
            width: row.width + 8
            height: row.height + 8
            visible: button.modelData.toggleable && (button.modelData.selected || button.enabled && button.hovered)
            color: Theme.alpha(Theme.colors.outlineVariant, 0x80)
        }

        Grid {
            id: row
            anchors.centerIn: parent
            rows: button.isHorizontal ? 1 : 2
            columns: button.isHorizontal ? 2 : 1

            LumoIcon {
                visible: button.modelData.glyph !== ""
                icon: button.modelData.glyph
                size: 18
                color: Theme.colors.outline
            }
            LumoPicture {
                visible: button.modelData.glyph === ""
                name: button.modelData.svg
                pictureWidth: 18
            }
            LumoIcon {
                visible: button.modelData.showArrow
                icon: "menuDown"
                size: 18
                color: Theme.colors.outline
            }
        }

        CustomHoverTooltip { message: button.openedMenu && button.openedMenu.visible ? "" : button.modelData.label }
    }

    Loader { id: menu }
}
