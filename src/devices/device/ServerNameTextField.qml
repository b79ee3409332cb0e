import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Renames a device. Each letter reaches the host at once, so there is nothing to confirm.
Rectangle {
    id: editor

    property int fontSize: 10

    // By key. Whoever takes the focus then ends the editing.
    signal finished()
    signal editingEnded()

    function edit(device: deviceViewModel) {
        field.held = device
        field.text = device.name
        field.input.selectAll()
        field.input.forceActiveFocus()
    }

    color: Theme.colors.surfaceContainerLowest

    LUMOTextField {
        id: field

        // Pushed lists may change the record, but not what is being typed.
        property deviceViewModel held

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
        onEdited: text => DeviceAccessModel.renameServer(held, text)
        onSubmitted: editor.finished()
        onFocusLost: editor.editingEnded()
        Keys.onEscapePressed: editor.finished()
    }
}
