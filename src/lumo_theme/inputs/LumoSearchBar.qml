import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme

// A search field. Behind the text stands a magnifier, or once there is text a cross that empties the field; an item in
// `trailing` takes their place.
T.TextField {
    id: field

    property string hintText
    property Item leading
    property Item trailing
    property color backgroundColor: Theme.searchBar.background
    property real radius: Theme.searchBar.radius
    property var textStyle: Theme.searchBar.textStyle

    implicitWidth: 360
    implicitHeight: 56
    leftPadding: 16 + (leading ? leading.width + 8 : 0)
    rightPadding: trailing ? trailing.width + 24 : 48
    verticalAlignment: TextInput.AlignVCenter
    font: textStyle.font
    color: Theme.searchBar.textColor
    selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
    selectedTextColor: color
    cursorDelegate: LumoTextCursor {}
    Accessible.name: hintText

    background: Rectangle {
        radius: field.radius
        color: Theme.blend(Theme.searchBar.overlay(field.activeFocus, field.hovered, false), field.backgroundColor)
    }

    LumoText {
        x: field.leftPadding
        width: field.width - field.leftPadding - field.rightPadding
        anchors.verticalCenter: parent.verticalCenter
        visible: field.length === 0 && field.preeditText === ""
        elide: Text.ElideRight
        text: field.hintText
        textStyle: field.textStyle
        color: Theme.searchBar.hintColor
    }

    Loader {
        active: !field.trailing
        anchors.right: parent.right
        anchors.rightMargin: 8
        anchors.verticalCenter: parent.verticalCenter
        sourceComponent: LumoFieldButton {
            padding: 8
            icon.name: field.length > 0 ? "close" : "magnify"
            enabled: field.length > 0
            text: AppLocalizations.field_clear
            onClicked: field.clear()
        }
    }

    onPressed: event => {
        if (event.button === Qt.RightButton)
            LumoFieldMenus.open(field, event.x, event.y)
    }
    Keys.onMenuPressed: LumoFieldMenus.open(field, cursorRectangle.x, cursorRectangle.y + cursorRectangle.height)
    onLeadingChanged: {
        if (leading) {
            leading.parent = field
            leading.x = 16
            leading.anchors.verticalCenter = field.verticalCenter
        }
    }
    onTrailingChanged: {
        if (trailing) {
            trailing.parent = field
            trailing.anchors.right = field.right
            trailing.anchors.rightMargin = 16
            trailing.anchors.verticalCenter = field.verticalCenter
        }
    }
}
