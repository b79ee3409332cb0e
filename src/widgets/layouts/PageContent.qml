import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// The frame that the main window's pages have in common: a head, which is the title unless `header` is given, and the
// body below it. The body's items take `parent.width` and, if they are to fill the page, `parent.height`. A page that is
// `scrollable` is as high as its body, and with an `objectName` it comes back where it was scrolled to.
ScrollArea {
    id: page

    property string title
    property Item header
    property bool scrollable
    property real maximumWidth: Infinity
    property real horizontalPadding: 32
    property real verticalPadding: 32
    readonly property alias bodyWidth: head.width
    default property alias body: body.data

    contentWidth: width
    contentHeight: scrollable ? Math.max(height, body.y + body.height + verticalPadding) : height
    T.ScrollBar.vertical: LUMOScrollbar {}
    Component.onCompleted: contentY = Math.min(PagePositions.kept(objectName), contentHeight - height)
    Component.onDestruction: PagePositions.keep(objectName, contentY)

    // Moves with the texts, which are then repainted three times as fast.
    Rectangle {
        width: page.contentWidth
        height: page.contentHeight
        color: Theme.colors.surface
    }

    Item {
        id: head

        x: Math.round((page.width - width) / 2)
        y: page.verticalPadding
        width: Math.max(0, Math.min(page.width, page.maximumWidth) - 2 * page.horizontalPadding)
        height: childrenRect.height

        Item {
            width: parent.width
            height: childrenRect.height
            children: page.header ? [page.header] : []
        }

        Loader {
            active: page.title !== ""
            sourceComponent: LumoText {
                objectName: page.objectName ? page.objectName + "TitleText" : ""
                width: head.width
                elide: Text.ElideRight
                textStyle: Theme.emphasizedTypography.titleLarge(22)
                text: page.title
            }
        }
    }

    Item {
        id: body

        x: head.x
        y: head.y + (head.height > 0 ? head.height + 24 : 0)
        width: head.width
        height: page.scrollable ? childrenRect.height : Math.max(0, page.height - y - page.verticalPadding)
    }
}
