import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Gives a folder its name. Only Enter keeps it.
Column {
    id: editor

    property string name
    // Gets the keyboard back.
    property TreeList tree
    property int rowIndex
    property bool isInvalid

    function check(text: string) {
        isInvalid = !FavoritesModel.isValidName(text)
    }

    spacing: 2
    Component.onCompleted: {
        field.text = name
        field.input.selectAll()
        // The tree gives the keyboard to its current row when that has moved, so this is the one.
        tree.currentIndex = rowIndex
        Qt.callLater(() => field.input.forceActiveFocus(Qt.OtherFocusReason))
    }

    LUMOTextField {
        id: field

        objectName: "favoriteName"
        width: parent.width
        boxHeight: 24
        horizontalContentPadding: 4
        textStyle: Theme.typography.bodySmall(12)
        cursorColor: Theme.colors.outline
        hintText: AppLocalizations.file_manager_name
        errorText: editor.isInvalid ? AppLocalizations.side_bar_favorites_text_field_invalid : ""
        onEdited: text => editor.check(text)
        onFocusLost: FavoritesModel.cancelNaming()
        onSubmitted: text => {
            editor.check(text)
            if (editor.isInvalid)
                return
            const list = editor.tree
            FavoritesModel.submitName(text)
            list.forceActiveFocus(Qt.TabFocusReason)
        }
        Keys.onEscapePressed: {
            const list = editor.tree
            FavoritesModel.cancelNaming()
            list.forceActiveFocus(Qt.TabFocusReason)
        }
        // The tree around it doesn't move meanwhile.
        Keys.onPressed: event => event.accepted = true
    }

    LumoText {
        width: parent.width
        visible: !editor.isInvalid
        wrapMode: Text.Wrap
        text: AppLocalizations.side_bar_favorites_text_field_instructions
        textStyle: Theme.typography.labelSmall(9)
        color: Theme.colors.outline
    }
}
