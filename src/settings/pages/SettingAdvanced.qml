import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// One raw parameter: what it is for, its name, its editor, and the way back to its default.
Item {
    id: row

    required property string name
    required property SettingsCubit settings
    required property string resetTooltip
    required property bool isWide
    readonly property string key: "advancedParam" + name
    // Of the room between the first icon and the button at the end.
    readonly property real share: (width - 96 - (isWide ? 16 : 0)) / (isWide ? 8 : 2)

    objectName: key
    height: 59

    BoundParameter {
        id: parameter
        settings: row.settings
        name: row.name
        isRaw: true
    }

    SettingDescriptionTooltipRegion {
        objectName: row.key + "Description"
        x: 12
        anchors.verticalCenter: parent.verticalCenter
        text: parameter.description
        isPolicyLocked: parameter.isLocked
        color: Theme.colors.outlineVariant
    }
    OverflowText {
        id: label
        objectName: row.key + "Label"
        x: 44
        anchors.verticalCenter: parent.verticalCenter
        width: row.share * (row.isWide ? 3 : 1) - 8
        text: row.name
        textStyle: parameter.isLocked ? Theme.typography.bodySmall(12) : Theme.typography.labelSmall(11)
        color: parameter.isLocked ? Theme.alpha(Theme.colors.onSurface, 0x73) : Theme.colors.onSurface
    }
    Loader {
        readonly property bool isText: parameter.type === "string" || parameter.type === "int"
        readonly property bool isChoice: parameter.type === "bool" || parameter.type === "enum"

        x: label.x + label.width + 16
        anchors.verticalCenter: parent.verticalCenter
        width: Math.min(235, row.share * (row.isWide ? 3 : 1))
        sourceComponent: isText ? input : isChoice ? dropDown : value

        Component {
            id: input
            SettingsInput {
                objectName: row.key + "Input"
                settings: row.settings
                paramName: row.name
                label: row.name
            }
        }
        Component {
            id: dropDown
            SettingsDropDown {
                objectName: row.key + "DropDown"
                settings: row.settings
                paramName: row.name
                label: row.name
                isRaw: true
            }
        }
        Component {
            id: value
            LumoText {
                objectName: row.key + "Value"
                elide: Text.ElideRight
                text: parameter.isSecret ? "" : parameter.value
                textStyle: Theme.typography.labelSmall(11)
            }
        }
    }
    Clickable {
        objectName: row.key + "Reset"
        anchors.right: parent.right
        anchors.rightMargin: 12
        anchors.verticalCenter: parent.verticalCenter
        width: 28
        height: 28
        visible: parameter.isModified
        eventName: "reset-" + row.name
        tooltip: row.resetTooltip
        onTapped: parameter.reset()
        // The editor keeps the place of whoever came by keyboard.
        onVisibleChanged: if (!parameter.isModified && activeFocus) nextItemInFocusChain(false).forceActiveFocus(Qt.BacktabFocusReason)

        LumoIcon {
            anchors.centerIn: parent
            icon: "restore"
            size: 20
            color: Theme.colors.outlineVariant
        }
    }
}
