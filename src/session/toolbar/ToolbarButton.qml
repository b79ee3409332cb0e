import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell

// The one button of the session's toolbar: an icon, explained while the pointer is over it. It never takes the keyboard
// focus from the remote desktop; its menu does, as long as it's open.
LumoPressable {
    id: button

    required property SessionButton modelData
    // In a bar that stands.
    property bool isVertical
    // What the menu is told besides.
    property var menuProperties: ({})
    // A CustomMenu, made by the first press.
    property var openedMenu: null
    // Made when the pointer first comes.
    property QtObject explanation: null

    readonly property real arrowRoom: modelData.showArrow ? 18 : 0

    objectName: modelData.key
    text: modelData.label
    visible: modelData.isThere
    // Across, it is as thick as its bar.
    implicitWidth: 34 + arrowRoom
    implicitHeight: 34 + arrowRoom
    focusPolicy: Qt.NoFocus
    checkable: modelData.toggleable
    checked: modelData.selected
    onClicked: Analytics.press(button, modelData.eventName, objectName, () => {
        if (modelData.menu !== "" && !openedMenu) {
            // Beside a floating bar, so as not to cover its other buttons.
            const place = isVertical ? {isSubmenu: true, anchorPlace: Qt.rect(width, 0, 0, 0)} : {}
            openedMenu = Qt.createComponent(modelData.menu).createObject(button, Object.assign({parent: button}, place, menuProperties))
        }
        if (openedMenu)
            openedMenu.toggle()
        modelData.tapped()
    })
    onHoveredChanged: {
        if (hovered && !explanation) {
            explanation = Qt.createComponent("qrc:/Ostrane/Widgets/CustomHoverTooltip.qml").createObject(button, {
                parent: button,
                message: Qt.binding(() => text),
                visible: Qt.binding(() => hovered && !(openedMenu && openedMenu.visible))
            })
        }
    }

    Rectangle {
        x: icon.x - 4
        y: icon.y - 4
        width: 26
        height: 26
        visible: button.checkable && (button.checked || button.hovered)
        color: Theme.alpha(Theme.colors.outlineVariant, 0x80)
    }
    LumoIcon {
        id: icon
        x: button.isVertical ? 6 : 8
        y: button.isVertical ? 8 : 6
        icon: button.modelData.glyph
        svgAsset: button.modelData.svg
        hasOwnColors: true
        size: 18
        color: Theme.colors.outline
    }
    LumoIcon {
        x: button.isVertical ? 6 : 26
        y: button.isVertical ? 26 : 6
        visible: button.modelData.showArrow
        icon: "menuDown"
        size: 18
        color: Theme.colors.outline
    }
}
