import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Turns the pages of a device list.
Row {
    id: navigator

    required property DevicePages pages

    objectName: "daPageNavigatorKey"

    component PageButton: Clickable {
        id: button
        width: 24
        height: 24
        recorded: false
        tooltip: text
        LumoIcon {
            anchors.centerIn: parent
            icon: button.icon.name
            size: 14
            color: button.enabled ? Theme.colors.outline : Theme.alpha(Theme.colors.outline, 0x60)
        }
    }

    PageButton {
        objectName: "daListFooterBack"
        enabled: navigator.pages.currentPage > 1
        icon.name: "chevronLeft"
        text: AppLocalizations.da_list_previous_page
        onTapped: navigator.pages.pageBack()
    }

    Clickable {
        id: current
        objectName: "daListFooterMenu"
        width: Math.max(43, number.implicitWidth + 28)
        height: 24
        recorded: false
        Accessible.name: number.text
        onTapped: menu.toggle()

        LumoRectangle {
            x: 4
            y: 1
            width: current.width - 8
            height: 22
            radius: 2
            color: "transparent"
            border.color: Theme.alpha(Theme.colors.outline, 0x47)

            LumoText {
                id: number
                x: 4
                height: parent.height
                verticalAlignment: Text.AlignVCenter
                text: navigator.pages.currentPage
                textStyle: Theme.typography.bodySmall(10)
                color: Theme.colors.outline
            }
            LumoIcon {
                anchors.right: parent.right
                anchors.rightMargin: 2
                anchors.verticalCenter: parent.verticalCenter
                icon: "menuDown"
                size: 12
                color: Theme.colors.outline
            }
        }

        LaterMenu {
            id: menu
            file: "qrc:/Ostrane/Devices/PageMenu.qml"
            properties: ({pages: navigator.pages})
        }
    }

    LumoText {
        objectName: "daListFooterOf"
        height: 24
        verticalAlignment: Text.AlignVCenter
        text: AppLocalizations.da_list_footer_of + navigator.pages.totalPages
        textStyle: Theme.typography.bodySmall(10)
        color: Theme.colors.outline
    }

    PageButton {
        objectName: "daListFooterNext"
        enabled: navigator.pages.currentPage < navigator.pages.totalPages
        icon.name: "chevronRight"
        text: AppLocalizations.da_list_next_page
        onTapped: navigator.pages.pageNext()
    }
}
