import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// One of the two ways to view several monitors.
Clickable {
    id: segment

    property bool isMultiView
    readonly property bool isSelected: MonitorSelectModel.choosesMultiView === isMultiView
    readonly property color foreground: isSelected ? Theme.colors.onPrimaryContainer : Theme.colors.outline

    implicitWidth: row.width + 24
    implicitHeight: 32
    recorded: false
    accessibleRole: Accessible.RadioButton
    Accessible.checkable: true
    Accessible.checked: isSelected
    onTapped: {
        if (isSelected)
            return
        Analytics.pressUnfiltered(eventName, "", null)
        MonitorSelectModel.setViewMode(isMultiView)
    }

    background: LumoButtonBackground {
        radius: 4
        color: segment.isSelected ? Theme.colors.primaryContainer : "transparent"
        border.width: 1
        border.color: segment.isSelected ? Theme.colors.primaryContainer : Theme.colors.outlineVariant
    }

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 6

        LumoIcon {
            anchors.verticalCenter: parent.verticalCenter
            icon: segment.icon.name
            size: 18
            color: segment.foreground
        }
        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            text: segment.text
            textStyle: Theme.typography.labelLarge(12)
            color: segment.foreground
        }
    }
}
