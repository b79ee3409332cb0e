import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The new name of a file. What is typed is kept with the folder: the row can scroll away or show another file meanwhile.
LUMOTextField {
    id: field

    required property FileView view

    objectName: "fileManagerRenameInput"
    focus: true
    // It stays open after a press elsewhere. A keyboard that nobody had then would be the remote computer's.
    typingArea: Window.contentItem
    boxHeight: 26
    horizontalContentPadding: 4
    textStyle: Theme.typography.headlineSmall(10)
    fillColor: Theme.colors.surfaceContainerLowest
    onEdited: text => view.newName = text
    onSubmitted: text => FileManagerModel.rename(view, text)
    Keys.onEscapePressed: view.endRename()
    // Enter would otherwise open the folder that gets the name, and the arrows would leave the field.
    Keys.onPressed: event => event.accepted = event.key !== Qt.Key_Tab && event.key !== Qt.Key_Backtab
    // Only now: from here on the text is what is typed.
    Component.onCompleted: text = view.newName
}
