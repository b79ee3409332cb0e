import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import QtQuick

// The field of the quick search. The arrow keys choose among what was found, and the Enter key connects.
LumoSearchBar {
    id: field

    // What it has found. A press there doesn't end the typing.
    property Item typingArea

    objectName: "searchOverlayDeviceSearchBar"
    implicitWidth: 353
    implicitHeight: 40
    radius: 4
    backgroundColor: Theme.colors.surfaceContainerLowest
    hintText: AppLocalizations.home_search
    background: LumoRectangle {
        radius: field.radius
        color: field.backgroundColor
        border.color: field.activeFocus ? Theme.colors.primaryContainer : Theme.colors.outline
    }
    textStyle: Theme.typography.bodyMedium(14)
    // Who opens the window to get to a computer can type its name at once.
    focus: true
    onTextChanged: SearchMenuModel.searchText = text
    onActiveFocusChanged: if (!activeFocus) SearchMenuModel.stopWaiting()
    onAccepted: SearchMenuModel.submit()
    Keys.onReturnPressed: event => event.accepted = event.isAutoRepeat
    Keys.onEnterPressed: event => event.accepted = event.isAutoRepeat
    Keys.onDownPressed: SearchMenuModel.selectNext()
    Keys.onUpPressed: SearchMenuModel.selectPrevious()
    Keys.onEscapePressed: event => {
        event.accepted = SearchMenuModel.isMenuShown
        if (event.accepted)
            SearchMenuModel.hideSearchMenu()
    }
}
