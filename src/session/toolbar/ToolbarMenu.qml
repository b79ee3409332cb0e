import QtQuick
import Ostrane.Session
import Ostrane.Widgets

// Those of the session's controls that need no button of their own.
CustomMenu {
    id: menu

    required property SessionButtons controls

    anchorPlace: Qt.rect(-18, 0, parent.width, parent.height)
    offset: 9

    Repeater {
        model: menu.controls.menuEntries
        delegate: DropDownMenuItem {
            required property SessionButton modelData

            objectName: modelData.key
            eventName: modelData.eventName
            offered: modelData.isThere
            text: modelData.label
            onTapped: modelData.tapped()
        }
    }
}
