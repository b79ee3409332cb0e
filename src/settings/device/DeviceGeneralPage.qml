import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// What a computer is called, where it is, and which picture stands for it.
Item {
    id: page

    required property SettingsCubit settings
    readonly property deviceData device: ConnDeviceService.device

    LumoCircularProgressIndicator {
        anchors.centerIn: parent
        visible: !ConnDeviceService.hasDevice
    }

    DeviceSettingsCard {
        visible: ConnDeviceService.hasDevice

        component Editable: DeviceSettingsRow {
            id: row

            property alias fieldName: field.objectName
            property alias hint: field.hintText
            property alias text: field.text

            signal submitted(string text)

            controlWidth: width * 2 / 3

            EditableLabel {
                id: field
                width: parent.width
                Accessible.name: row.label
                onSubmitted: text => row.submitted(text)
            }
        }
        component Fixed: DeviceSettingsRow {
            property alias text: value.text

            controlWidth: width * 2 / 3

            OverflowText {
                id: value
                width: parent.width
                horizontalAlignment: Text.AlignRight
                textStyle: Theme.typography.headlineSmall()
            }
        }

        Editable {
            fieldName: "deviceSettingsHostLabel"
            visible: page.device.editableHost
            label: AppLocalizations.my_device_details_address
            hint: AppLocalizations.lumo_server_hint
            text: page.device.host
            onSubmitted: text => ConnDeviceService.setHost(text)
        }
        Fixed {
            visible: !page.device.editableHost && text !== ""
            label: page.device.nameInTeam !== "" ? AppLocalizations.name_in_team : AppLocalizations.my_device_details_address
            text: page.device.nameInTeam || page.device.host
        }
        Editable {
            fieldName: "deviceSettingsFriendlyNameLabel"
            visible: !page.device.isKelDevice
            label: AppLocalizations.friendly_name
            hint: AppLocalizations.friendly_name
            text: page.device.friendlyName
            onSubmitted: text => ConnDeviceService.setFriendlyName(text)
        }
        DeviceSettingsRow {
            visible: !page.device.isCurrentSession
            label: AppLocalizations.screen_preview
            controlWidth: 224

            Row {
                anchors.right: parent.right
                spacing: 12

                Repeater {
                    model: ["thumbnail", "desktop", "phone", "laptop"]
                    ImageSelectorOption {
                        required property int index
                        required property string modelData
                        readonly property bool isOwnScreen: index === 0 && page.device.thumbnail !== ""

                        objectName: "deviceSettingsPreview" + modelData
                        // A computer without a picture of its screen has one that is like it.
                        svgAsset: isOwnScreen ? "" : index === 0 ? "thumbnail_example" : "thumbnail_" + modelData
                        image: isOwnScreen ? page.device.thumbnail : ""
                        selected: index === page.device.selectedPreview
                        Accessible.name: [AppLocalizations.preview_screen, AppLocalizations.preview_desktop,
                                          AppLocalizations.preview_phone, AppLocalizations.preview_laptop][index]
                        onTapped: ConnDeviceService.setScreenPreview(index)
                    }
                }
            }
        }
    }
}
