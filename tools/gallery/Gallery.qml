import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

T.ApplicationWindow {
    id: window

    property var pages
    property bool bare
    property url page: pages.length > 0 ? pages[0].file : ""
    readonly property size pageSize: Qt.size(Math.ceil(loader.implicitWidth) + 48, Math.ceil(loader.implicitHeight) + 48)

    width: 1100
    height: 760
    title: "Gallery"
    color: Theme.colors.surface

    Rectangle {
        id: sideBar
        visible: !window.bare
        width: visible ? 200 : 0
        height: parent.height
        color: Theme.colors.surfaceContainerLowest

        ListView {
            anchors.fill: parent
            anchors.margins: 12
            model: window.pages
            header: LumoText {
                height: 40
                text: Theme.dark ? "Show light" : "Show dark"
                color: Theme.colors.primary
                TapHandler { onTapped: Theme.show(!Theme.dark) }
            }
            delegate: LumoText {
                required property var modelData
                width: ListView.view.width
                height: 32
                text: modelData.name
                color: window.page === modelData.file ? Theme.colors.primary : Theme.colors.onSurface
                TapHandler { onTapped: window.page = modelData.file }
            }
        }
    }

    Flickable {
        anchors.fill: parent
        anchors.leftMargin: sideBar.width
        contentWidth: loader.implicitWidth + 48
        contentHeight: loader.implicitHeight + 48
        clip: true

        Loader {
            id: loader
            x: 24
            y: 24
            source: window.page
        }
    }
}
