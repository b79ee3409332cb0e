import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Renames the device whose name is being changed. Each letter reaches the host at once, so there is nothing to confirm.
Rectangle {
    id: editor

    // Pushed lists may change the record, but not what is being typed.
    required property deviceViewModel device
    required property int fontSize
    property string uuid

    // By key. Whoever takes the focus then ends the editing.
    signal finished()

    color: Theme.colors.surfaceContainerLowest
    Component.onCompleted: {
        uuid = device.uuid
        field.text = device.name
        // A long name shows its beginning.
        field.input.select(field.text.length, 0)
        field.input.forceActiveFocus()
    }
    // It goes with its row when another page is opened.
    Component.onDestruction: DeviceAccessModel.renaming.end(editor.uuid)

    LUMOTextField {
        id: field

        objectName: "serverName"
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width
        boxHeight: editor.fontSize + 12
        horizontalContentPadding: 4
        textStyle: Theme.typography.bodySmall(editor.fontSize)
        fillColor: Theme.colors.surfaceContainerLow
        outlineColor: Theme.colors.primaryContainer
        cursorColor: Theme.colors.primaryContainer
        Accessible.name: AppLocalizations.file_manager_explorer_context_menu_rename
        onEdited: text => DeviceAccessModel.renaming.type(text)
        onSubmitted: editor.finished()
        // While the view around it gets the focus too, the field loses it for a moment.
        onFocusLost: if (Window.activeFocusItem !== input) DeviceAccessModel.renaming.end(editor.uuid)
        Keys.onEscapePressed: {
            DeviceAccessModel.renaming.takeBack()
            editor.finished()
        }
        // The rows around it stay where they are.
        Keys.onUpPressed: {}
        Keys.onDownPressed: {}
    }
}
