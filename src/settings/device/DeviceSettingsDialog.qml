import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// The settings of one computer: a saved one by its id, or without an id the one that the session is connected to. Each
// change is sent as it is made:
//
//     Dialogs.open("qrc:/Ostrane/Settings/DeviceSettingsDialog.qml", {uuid: device.uuid})
LumoDialog {
    id: dialog

    property string uuid
    readonly property var tabs: [
        {key: "general", text: AppLocalizations.device_settings_general, view: "DeviceGeneralPage", icon: "laptop"},
        {key: "security", text: AppLocalizations.inbound_settings_security, view: "DeviceSecurityPage", icon: "security"},
        {key: "options", text: AppLocalizations.device_settings_options, view: "DeviceOptionsPage", icon: "panoramaVariantOutline"},
        {key: "advanced", text: AppLocalizations.device_settings_advanced, view: "DeviceAdvancedPage", icon: "shieldLockOutline"},
    ]
    property int currentTab
    // A session's window can be small.
    readonly property bool isNarrow: width < 500

    function open(tab: int) {
        if (tab === currentTab)
            return
        currentTab = tab
        settings.setFilter()
    }

    objectName: "deviceSettingsDialogKey"
    implicitWidth: Math.min(parent.width - 40, 596)
    implicitHeight: Math.min(parent.height - 40, 400)
    padding: 0
    Component.onCompleted: {
        settings.loadParams([])
        settings.initConfig(uuid !== "" ? uuid : undefined)
        ConnDeviceService.fetchDeviceData(uuid)
    }

    SettingsCubit {
        id: settings
        repository: SettingsStores.device
    }

    background: LumoDialogBackground {
        radius: 8
        color: Theme.colors.surfaceContainerLowest
    }

    contentItem: Item {
        id: frame

        Column {
            id: sidebar
            x: 14
            y: 14
            width: 180
            visible: !dialog.isNarrow
            spacing: 4

            Repeater {
                model: dialog.tabs
                DeviceSettingsTab {
                    required property int index
                    required property var modelData

                    objectName: "deviceSettingsTab" + modelData.key
                    width: sidebar.width
                    text: modelData.text
                    icon.name: modelData.icon
                    isSelected: index === dialog.currentTab
                    onTapped: dialog.open(index)
                }
            }
        }
        LumoRectangle {
            id: line
            x: dialog.isNarrow ? -1 : 208
            width: 1
            height: parent.height
            color: Theme.dividerColor
        }

        Repeater {
            model: dialog.tabs

            FocusScope {
                id: page

                required property int index
                required property var modelData
                readonly property bool isOpen: index === dialog.currentTab

                x: line.x + 21
                y: 20
                width: frame.width - x - 20
                height: frame.height - 40 - banner.height - (bottomBar.visible ? bottomBar.height : 0)
                visible: isOpen
                onIsOpenChanged: if (isOpen) view.show()
                Component.onCompleted: if (isOpen) view.show()

                LumoText {
                    objectName: "deviceSettingsHeader" + page.modelData.key
                    height: 20
                    verticalAlignment: Text.AlignVCenter
                    text: page.modelData.text
                    textStyle: Theme.typography.labelMedium(12)
                }
                Loader {
                    id: view

                    function show() {
                        if (status === Loader.Null)
                            setSource(page.modelData.view + ".qml", {settings: settings})
                    }

                    y: 44
                    width: parent.width
                    height: parent.height - y
                }
            }
        }

        Clickable {
            objectName: "deviceSettingsCloseButton"
            anchors.right: parent.right
            anchors.rightMargin: 14
            y: 14
            width: 32
            height: 32
            recorded: false
            tooltip: AppLocalizations.btn_close
            onTapped: dialog.close()

            LumoIcon {
                anchors.centerIn: parent
                icon: "close"
                size: 18
                color: Theme.colors.onSurfaceVariant
            }
        }

        Row {
            id: bottomBar
            x: 8
            y: parent.height - banner.height - height
            width: parent.width - 16
            height: 32
            visible: dialog.isNarrow

            Repeater {
                model: dialog.tabs
                BottomBarSubTab {
                    required property int index
                    required property var modelData

                    objectName: "deviceSettingsTab" + modelData.key
                    width: bottomBar.width / dialog.tabs.length
                    text: modelData.text
                    icon.name: modelData.icon
                    isSelected: index === dialog.currentTab
                    onTapped: dialog.open(index)
                }
            }
        }

        PolicyLockedBanner {
            id: banner
            x: line.x + 1
            anchors.bottom: parent.bottom
            width: parent.width - x
            radius: 8
            shown: settings.hasLocked

            // Behind it: only where the dialog's own corners are is it round.
            component Corner: Rectangle {
                z: -1
                color: banner.color
            }
            Corner {
                width: parent.width
                height: parent.height - 8
            }
            Corner {
                width: dialog.isNarrow ? 0 : 8
                height: parent.height
            }
        }
    }
}
