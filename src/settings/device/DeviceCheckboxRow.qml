import QtQuick
import Ostrane.Settings
import Ostrane.Widgets

// A setting that is on or off. A click anywhere on it changes it.
DeviceSettingsRow {
    id: row

    property alias value: box.value
    property bool isLocked
    // To what else is set.
    property bool applies: true
    property alias boxName: box.objectName

    signal changed(bool value)

    controlWidth: 44

    Clickable {
        parent: row
        anchors.fill: parent
        enabled: row.applies && !row.isLocked
        recorded: false
        focusPolicy: Qt.NoFocus
        Accessible.ignored: true
        onTapped: row.changed(row.value === false)
    }
    LumoCheckbox {
        id: box
        anchors.right: parent.right
        enabled: row.applies && !row.isLocked
        boxSize: 15
        text: row.label
        onChanged: value => row.changed(value)
    }
    LockedTooltip {
        parent: row
        isLocked: row.isLocked
    }
}
