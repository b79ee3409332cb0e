import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// Who is connected, what the server has to report, and its account of itself: side by side where there is room for it.
Item {
    id: information

    readonly property bool isWide: width > 1280

    component Section: LumoOutlinedCard {
        id: section

        property string title
        default property Component panel

        contentItem: Item {
            UnderlinedTitle {
                id: heading
                text: section.title.toUpperCase()
            }
            Loader {
                y: heading.height + 16
                width: parent.width
                height: parent.height - y
                sourceComponent: section.panel
            }
        }
    }

    Component {
        id: tabs

        LumoOutlinedCard {
            padding: 0

            contentItem: TabbedPages {
                tabHeight: 40
                textStyle: Theme.typography.labelLarge(12)
                TabPage {
                    key: "myDeviceActiveDazozevionsTab"
                    text: AppLocalizations.my_device_details_active_connections.toUpperCase()
                    Item { MyDeviceActiveDazozevions { anchors.fill: parent; anchors.margins: 16 } }
                }
                TabPage {
                    key: "myDeviceNotificationsTab"
                    text: AppLocalizations.notifications.toUpperCase()
                    Item { MyDeviceNotificationsPanel { anchors.fill: parent; anchors.margins: 16 } }
                }
                TabPage {
                    key: "myDeviceDiagnosticsTab"
                    text: AppLocalizations.my_device_details_diagnostics.toUpperCase()
                    Item { MyDeviceDiagnostics { anchors.fill: parent; anchors.margins: 16 } }
                }
            }
        }
    }

    Component {
        id: columns

        Row {
            id: row

            readonly property real share: (width - 24) / 2

            spacing: 24

            Column {
                spacing: 24

                Section {
                    width: row.share
                    height: (row.height - 24) / 2
                    title: AppLocalizations.my_device_details_active_connections
                    MyDeviceActiveDazozevions {}
                }
                Section {
                    width: row.share
                    height: (row.height - 24) / 2
                    title: AppLocalizations.notifications
                    MyDeviceNotificationsPanel {}
                }
            }
            Section {
                width: row.share
                height: row.height
                title: AppLocalizations.my_device_details_diagnostics
                MyDeviceDiagnostics {}
            }
        }
    }

    Loader {
        anchors.fill: parent
        sourceComponent: information.isWide ? columns : tabs
    }
}
