import QtQuick
import QtQuick.Templates as T
import Ostrane.Widgets

// A tree, shown as rows that open and close. Its owner says which is selected, and hears which one was chosen:
//
//     TreeList {
//         model: ScopesModel.groups  // a TreeModel
//         selectedKey: ScopesModel.selectedGroupKey
//         onChosen: key => ShownDevices.chooseGroup(key)
//         delegate: TreeListRow { id: row; LumoText { text: row.value.name } }
//     }
//
// By keyboard it is one stop: up and down move, right opens, left closes or leads to the row above, Enter chooses.
ScrollingList {
    id: tree

    property string selectedKey
    // Shown as such from the first key on.
    property bool isUsedByKey

    signal chosen(key: string)

    // Where the keys are, unless somebody has moved there already.
    function goToSelected() {
        const row = (model as TreeModel)?.rowOf(selectedKey) ?? -1
        if (row >= 0)
            currentIndex = row
    }

    // The last choice counts, also while an earlier one waits.
    function choose(key: string) {
        wait.stop()
        chosen(key)
    }

    // A press that may be the first of two waits for the second, which opens the row instead.
    function chooseSoon(key: string) {
        wait.key = key
        wait.restart()
    }

    function toggle(key: string, open: bool) {
        wait.stop();
        (model as TreeModel).setOpen(key, open)
    }

    function isOpen(row: int): bool {
        return (itemAtIndex(row) as TreeListRow)?.isOpen ?? false
    }

    function stepOut() {
        const rows = model as TreeModel
        if (isOpen(currentIndex))
            rows.setOpen(rows.keyAt(currentIndex), false)
        else if (rows.parentOf(currentIndex) >= 0)
            currentIndex = rows.parentOf(currentIndex)
    }

    function stepIn() {
        const rows = model as TreeModel
        const row = itemAtIndex(currentIndex) as TreeListRow
        if (row?.isOpen)
            incrementCurrentIndex()
        else if (row?.hasChildren)
            rows.setOpen(row.key, true)
    }

    implicitHeight: contentHeight
    clip: true
    activeFocusOnTab: true
    keyNavigationEnabled: true
    highlightMoveDuration: 0
    T.ScrollBar.vertical: LUMOScrollbar {}
    Accessible.role: Accessible.Tree
    onSelectedKeyChanged: goToSelected()
    onActiveFocusChanged: isUsedByKey = activeFocus

    Timer {
        id: wait
        property string key
        interval: Application.styleHints.mouseDoubleClickInterval
        onTriggered: tree.chosen(key)
    }

    Keys.onLeftPressed: stepOut()
    Keys.onRightPressed: stepIn()
    Keys.onReturnPressed: if (currentIndex >= 0) choose((model as TreeModel).keyAt(currentIndex))
    Keys.onEnterPressed: if (currentIndex >= 0) choose((model as TreeModel).keyAt(currentIndex))
    Keys.onSpacePressed: if (currentIndex >= 0) choose((model as TreeModel).keyAt(currentIndex))
}
